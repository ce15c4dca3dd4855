/** Has a screen reader say what appears by itself, on phones where no live region does so. */
export type Announce = (text: string) => void;
