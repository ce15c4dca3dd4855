/** A random whole number. Both limits are included. */
export const between = (least: number, most: number): number =>
  least + Math.floor(Math.random() * (most - least + 1));

export const oneOf = <Item>(items: readonly Item[]): Item =>
  items[between(0, items.length - 1)] as Item;
