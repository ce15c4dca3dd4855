/** Stands for a number or a date that nobody knows. */
export const dash = "–";
