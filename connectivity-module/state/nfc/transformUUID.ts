/** A tool that was given no UUID yet has one of zeros, or of the letter f. */
export const transformUUID = (uuid?: string): string | undefined =>
  uuid && /^[0f]{8}(-[0f]{4}){3}-[0f]{12}$/i.test(uuid) ? undefined : uuid;
