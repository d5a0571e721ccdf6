/**
 * What the user wants of a page. Whoever leaves the page, or closes the sheet there that asked, takes it back: answers that
 * come later take no steps any more. That holds after `useApi`, `page.after` and `page.awaited`; a plain timer's step is taken.
 */
export class Intent {
  /** for each moment, whether what was asked then is taken back; taking back or opening a sheet begins another */
  private takenBack = [false]
  /** the moment that asked for what runs now, after an answer */
  private begun?: number

  /** The moment that asked for it. */
  get since() {
    return this.begun ?? this.takenBack.length - 1
  }

  /** The user has taken that back. */
  get isTakenBack() {
    return this.takenBack[this.since]
  }

  /** Gives a function: has the user taken back by then what is asked now? */
  watch() {
    const now = this.takenBack.length - 1
    return () => this.takenBack[now]
  }

  /** Begins a moment, as an opening sheet does, and gives its number. */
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

  /** What runs now is asked for now. */
  anew() {
    this.begun = undefined
  }
}
