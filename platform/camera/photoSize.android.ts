/**
 * Enough to read an A4 page. Some phones would otherwise take pictures that neither fit into their memory nor may be
 * uploaded.
 */
export const photoSize = "3264x2448";
