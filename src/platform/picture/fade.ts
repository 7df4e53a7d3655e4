import { AccessibilityInfo } from 'react-native';

const FADE_MS = 180;

// Until the device has answered, nothing moves.
let reducesMotion = true;
const note = (isReduced: boolean) => {
  reducesMotion = isReduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(note, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

/** How long a picture from the net takes to come in. */
export const fadeDuration = () => (reducesMotion ? 0 : FADE_MS);
