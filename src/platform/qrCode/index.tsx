/*
 * Hands all props unchanged to the SVG library's component.
 */
import Drawing from 'react-native-qrcode-svg';

import type { QRCodeProps } from './types';

export const QRCode = (props: QRCodeProps) => <Drawing {...props} />;
