import { GestureHandlerRootView } from 'react-native-gesture-handler';

// Exported straight from there, the system would be loaded only when this is first drawn.
export const GestureRoot = GestureHandlerRootView;
