const told = new Set<string>();

/** Says once that a facility does nothing, because the build has no key for its SDK. */
export function sayInert(facility: string) {
  if (told.has(facility)) return;
  told.add(facility);
  console.info(`No key is set for ${facility}, so it stays off.`);
}
