const abbreviations = "Jan Feb Mar Apr May Jun Jul Aug Sept Oct Nov Dec".split(" ");

/** "2024-09-05" gives "Sept 2024,05". */
export function dateTurn(date: string): string {
  const [year, month, day] = date.split("-");
  return `${abbreviations[Number(month) - 1]} ${year},${day}`;
}

/** First instant and last whole second of a month (1 to 12), in milliseconds since 1970. */
export function getMonthBeginEnd(year: number, month: number): { begin: number; end: number } {
  if (!Math.trunc(year) || !Math.trunc(month)) throw new Error("年月参数错误");
  return {
    begin: new Date(year, month - 1, 1).getTime(),
    end: new Date(year, month, 0, 23, 59, 59).getTime(),
  };
}
