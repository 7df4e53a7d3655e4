const FACTORS = [1_000_000, 1000, 1];

/** "16.4.1" gives 16004001. Android's API level is a number already. */
export function generateOsVersionNumber(version: unknown) {
  if (typeof version === 'number') return version;
  if (typeof version !== 'string') return 0;
  const pieces = version.split('.');
  return FACTORS.reduce(
    (total, factor, index) => total + (parseInt(pieces[index], 10) || 0) * factor,
    0,
  );
}
