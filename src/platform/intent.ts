/**
 * What the user wants of a page. Whoever leaves the page, or closes the sheet there that asked, takes it back: answers that
 * come later take no steps any more. That holds after `useApi`, `page.after` and `page.awaited`; a plain timer's step is taken.
 */
export class Intent {
  /** whether what was asked at each moment has been taken back; that begins a new one, and so does a sheet that opens */
  private takenBack = [false]
  /** when that was asked which runs now, if it follows an answer */
  private begun?: number

  /** What runs now was asked then. */
  get since() {
    return this.begun ?? this.takenBack.length - 1
  }

  /** What runs now has been taken back. */
  get late() {
    return this.takenBack[this.since]
  }

  /** Gives what tells later whether the user has taken something back that goes on now. */
  watch() {
    const now = this.takenBack.length - 1
    return () => this.takenBack[now]
  }

  /** Begins to tell what is asked from now on, as a sheet does that opens. */
  begin() {
    return this.takenBack.push(false) - 1
  }

  takeBack(since = 0) {
    this.takenBack.fill(true, since)
    this.begin()
  }

  /** Waits for something; what follows it still belongs to what was asked before. */
  async awaited<T>(answer: Promise<T>): Promise<T> {
    const { since } = this
    try {
      return await answer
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
