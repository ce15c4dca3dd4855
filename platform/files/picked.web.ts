/** A browser makes no copies. */
export async function forgetPicked(): Promise<void> {}
