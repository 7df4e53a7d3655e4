/** A browser's gestures need no root. Without one, the gesture system is loaded with the first screen that uses it. */
export { View as GestureRoot } from 'react-native';
