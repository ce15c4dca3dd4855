/** A browser's viewer keeps a document no longer than it shows it. */
export async function forgetDocuments(): Promise<void> {}
