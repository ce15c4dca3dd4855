/** Has the screen reader announce something that appears by itself, on phones without live regions. */
export type Announce = (text: string) => void;
