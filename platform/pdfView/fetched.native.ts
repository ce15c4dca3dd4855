import { File, Paths } from "expo-file-system";

// The viewer names a document by a hash of its address. An incomplete download has a second ending.
const fetched = /^[0-9a-f]{40}\.pdf(\.tmp)?$/;

/** Deletes the documents that were shown; the viewer never does. */
export async function forgetDocuments(): Promise<void> {
  for (const entry of Paths.cache.list())
    if (entry instanceof File && fetched.test(entry.name)) entry.delete();
}
