import type { Random } from './types';

export const random: Random = { uuidV4: () => crypto.randomUUID() };
