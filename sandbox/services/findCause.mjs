import { ServiceError } from '../http.mjs';
import { causeById } from '../world/causes.mjs';

/** By its hash, or by "id:" and its id. */
export function findCause(world, reference) {
  const cause = reference.startsWith('id:')
    ? causeById(world, Number(reference.slice(3)))
    : world.causes.find(({ hash }) => hash === reference);
  if (!cause) throw new ServiceError(404, 'Cause not found');
  return cause;
}
