/**
 * What the user has asked of a page. Whoever leaves the page, or closes the sheet there that asked, takes it back:
 * answers that come later take no steps any more.
 */
export class Asked {
  /** counts what tells earlier from later: a sheet has opened, or something was taken back */
  private moment = 0
  /** when that was asked which runs now, if it follows an answer */
  private begun?: number
  private takenBack: [since: number, until: number][] = []

  /** What runs now was asked then. */
  get since() {
    return this.begun ?? this.moment
  }

  /** Gives what tells later whether the user has taken something back that goes on now. */
  watch() {
    const { moment } = this
    return () => this.isLate(moment)
  }

  /** Tells whether what runs now, or went on at a moment, has been taken back. */
  isLate(since = this.begun) {
    return since !== undefined && this.takenBack.some(([first, until]) => first <= since && since < until)
  }

  /** Begins to tell what is asked from now on, as a sheet does that opens. */
  begin() {
    return ++this.moment
  }

  takeBack(since = 0) {
    this.takenBack.push([since, ++this.moment])
  }

  /** Waits for something; what follows it still belongs to what was asked before. */
  async awaited<T>(asked: Promise<T>): Promise<T> {
    const { since } = this
    try {
      return await asked
    }
    finally {
      // What follows an answer runs at once, before the browser turns to anything else.
      this.begun = since
      setTimeout(() => this.anew())
    }
  }

  /** What runs now follows no answer. */
  anew() {
    this.begun = undefined
  }
}
