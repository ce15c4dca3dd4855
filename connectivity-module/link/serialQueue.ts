/** A queue that runs one piece of work at a time, in the order of the calls. */
export class SerialQueue {
  private last: Promise<unknown> = Promise.resolve();

  run<Result>(work: () => Promise<Result>): Promise<Result> {
    const turn = this.last.then(work);
    // The caller gets the error, and the next piece of work runs all the same.
    this.last = turn.catch(() => {});
    return turn;
  }
}
