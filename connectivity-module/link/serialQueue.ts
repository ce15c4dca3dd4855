/** Work of which one piece has to end before the next begins, in the order of asking. */
export class SerialQueue {
  private last: Promise<unknown> = Promise.resolve();

  run<Result>(work: () => Promise<Result>): Promise<Result> {
    const turn = this.last.then(work);
    // Its caller hears of a failure; the next one has its own chance.
    this.last = turn.catch(() => {});
    return turn;
  }
}
