/** What ends something that its user has gone on from: nobody waits for it any more, nor has to read of it. */
export class TakenBack extends Error {
  override name = 'TakenBack'
}

/**
 * What the user wants of a page. Whoever leaves the page, unless its form is being sent, or closes the sheet there that asked,
 * takes it back: answers that come later take no steps any more. That holds after `useApi`, `page.after` and `page.awaited`; a
 * plain timer's step is taken.
 *
 * It counts by moments: a new one begins when a sheet opens and when something is taken back.
 */
export class Intent {
  /** for each moment, whether what was asked then has been taken back */
  private takenBack = [false]
  /** the moment that asked for what runs now, if that follows an answer */
  private resumed?: number

  private get latest() {
    return this.takenBack.length - 1
  }

  /** The moment that asked for what runs now. */
  get since() {
    return this.resumed ?? this.latest
  }

  /** What runs now isn't wanted any more. Only what follows an answer can be. */
  get isTakenBack() {
    return this.takenBack[this.since]
  }

  /** For later: gives a function that tells whether what is asked now has been taken back by then. */
  watch() {
    const now = this.latest
    return () => this.takenBack[now]
  }

  /** Begins a moment, as an opening sheet does, and gives its number. */
  begin() {
    return this.takenBack.push(false) - 1
  }

  /** Takes back what has been asked from this moment on. */
  takeBack(from = 0) {
    this.takenBack.fill(true, from)
    this.begin()
  }

  /** Waits for something; what follows it still belongs to the moment that asked. */
  async awaited<T>(answer: Promise<T>): Promise<T> {
    const { since } = this
    try {
      return await answer
    }
    finally {
      this.resumed = since
      // What follows the answer runs before this timer.
      setTimeout(() => this.anew())
    }
  }

  /** What runs now follows no answer. */
  anew() {
    this.resumed = undefined
  }
}
