export const FAULTS = ['slow', 'failing', 'away', 'lost', 'silent'];

/**
 * Makes services slow, failing, away or silent, or loses their answers after they have done what was
 * asked: for all callers through `set`, for one request through the header `x-sandbox-fault`.
 */
export function createFaults({ ServiceError, slowMs = 3000 }) {
  const byService = new Map();
  const wait = (ms) => new Promise((resolve) => setTimeout(resolve, ms));

  return {
    current: () => Object.fromEntries(byService),
    set(service, fault) {
      if (FAULTS.includes(fault)) byService.set(service, fault);
      else byService.delete(service);
    },
    clear: () => byService.clear(),
    async apply({ service, headers }) {
      // Where the faults are taken back.
      if (service === 'sandbox') return undefined;
      const fault = headers['x-sandbox-fault'] ?? byService.get(service) ?? byService.get('all');
      if (fault === 'slow') await wait(slowMs);
      if (fault === 'silent') await new Promise(() => {});
      if (fault === 'failing') throw new ServiceError(500, 'The service failed');
      return fault === 'away' || fault === 'lost' ? fault : undefined;
    },
  };
}
