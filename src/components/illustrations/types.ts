import type { SvgProps } from 'react-native-svg';

import type { LogoWithTitleVariant } from './LogoWithTitleVariant';

/** Properties that five of the drawings read; the others do not receive them. */
export type CustomProps = {
  variant?: LogoWithTitleVariant | null;
  completed?: boolean;
  size?: number;
  stampCardNumber?: number;
  isFavourite?: boolean;
  testID?: string;
};

export type DrawingProps = SvgProps & CustomProps;
