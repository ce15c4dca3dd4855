/** The browser's viewer keeps a document only while it is open. */
export async function forgetDocuments(): Promise<void> {}
