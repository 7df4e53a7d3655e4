import { useState } from 'react';

/** Gives the newest value, but never changes it before the member's eyes: it waits until they look away. */
export function useWhenUnseen<Value>(newest: Value, isSeen: boolean): Value {
  const [value, setValue] = useState(newest);
  if (isSeen || value === newest) return value;
  setValue(newest);
  return newest;
}
