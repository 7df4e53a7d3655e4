import { Platform } from 'react-native';

import * as windowFacts from '@/platform/windowFacts';

/**
 * In tests the toolkit ends every animation at once. A test of what happens meanwhile imports this
 * file before all others: animations then take their time, by the fake clock.
 */
Object.defineProperty(Platform, 'isDisableAnimations', { value: false });
Object.defineProperty(windowFacts, 'canUseNativeDriver', { value: false });
