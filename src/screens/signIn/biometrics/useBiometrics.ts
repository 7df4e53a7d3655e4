/*
 * Gathers what a screen needs to know of the device's biometrics into one object. The hook takes
 * the toggle for this platform first and hands readFacts the work only once the toggle has loaded
 * and is on; otherwise UNREAD stands in. The facts are spread into the result beside isReading and
 * the two functions that act on the keys.
 */
import { ifLoaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { useToggle } from '@/core/flags/features';
import { getKeyOwner } from '@/core/session/biometricKey';
import type { SensorType } from '@/platform/biometrics';
import { windowFacts } from '@/platform/windowFacts';

import {
  biometricLogin,
  deleteKeys,
  getBiometricDisplayPrompt,
  getBiometricPermissionCheck,
} from './enrolment';
import { getSensorAndIsEnabled } from './deviceKeys';

const TOGGLE = `mobile-app-enable-biometrics-${windowFacts.platformName}`;

type BiometricFacts = {
  /** Null until read, undefined without a usable sensor. */
  sensorType?: SensorType | null;
  isEnabled: boolean;
  isBiometricsPermissionCheck: boolean;
  isBiometrcisDisplayPrompt: boolean;
  /** The id of the member whose key pair it is. */
  keyOwner: string | null;
};

const UNREAD: BiometricFacts = {
  sensorType: null,
  isEnabled: false,
  isBiometricsPermissionCheck: false,
  isBiometrcisDisplayPrompt: false,
  keyOwner: null,
};

async function readFacts(): Promise<BiometricFacts> {
  // The names follow the order of the calls below. A failed read of the owner counts as null,
  // while a failure of one of the other three rejects the whole read.
  const [
    { sensorType, enabled },
    isBiometricsPermissionCheck,
    isBiometrcisDisplayPrompt,
    keyOwner,
  ] = await Promise.all([
    getSensorAndIsEnabled(),
    getBiometricPermissionCheck(),
    getBiometricDisplayPrompt(),
    getKeyOwner().catch(() => null),
  ]);
  return {
    sensorType,
    isEnabled: enabled,
    isBiometricsPermissionCheck,
    isBiometrcisDisplayPrompt,
    keyOwner,
  };
}

/** What a screen has to know of the device's biometrics, as it was when the screen opened. */
export function useBiometrics() {
  const [isOffered, isLoading] = useToggle(TOGGLE);
  const facts = useLoaded(
    async (isUsable) => (isUsable ? readFacts() : UNREAD),
    isOffered && !isLoading,
  );
  // True while the toggle loads too, so a caller can tell UNREAD from facts that were read.
  const isReading = isLoading || facts.isLoading;
  return { ...(ifLoaded(facts) ?? UNREAD), isReading, biometricLogin, deleteKeys };
}
