/** Puts a comma before every group of three digits of the whole part. */
export const groupThousands = (digits: string) => {
  const [whole, ...decimals] = digits.split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...decimals].join('.');
};

/** A count for display, without decimals: 12,345. What is no number counts as none. */
export const numberFormat = (count: number | string | null | undefined) =>
  groupThousands(String(parseInt(String(count), 10) || 0));
