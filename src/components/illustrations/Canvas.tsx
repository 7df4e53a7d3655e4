/** The canvas of the drawings that take properties of their own beside the canvas's. */
export { Svg as Canvas } from 'react-native-svg';
