/** What each quarter brought, newest first, as a share of all that a cause has raised. */
const SHARES = [0.04, 0.05, 0.09, 0.03, 0.06];
const LEAST_PAID = 15;

/** A cause's payments in pounds, newest first. That of the current quarter is still to come. */
export const statementsOf = ({ donationTotal }, now) =>
  SHARES.map((share, age) => {
    const quarter = new Date(
      Date.UTC(now.getUTCFullYear(), 3 * (Math.floor(now.getUTCMonth() / 3) - age)),
    );
    return {
      title: quarter.toLocaleDateString('en-GB', {
        month: 'long',
        year: 'numeric',
        timeZone: 'UTC',
      }),
      value: Number((donationTotal * share).toFixed(2)),
      paid: age > 0,
    };
  }).filter(({ value }) => value >= LEAST_PAID);
