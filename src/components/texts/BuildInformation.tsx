/*
 * Shows the app version, the bundle version and whether this is production, worded by the shared
 * strings, as one small centred line.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { AppConfig } from '@/core/config/AppConfig';
import { VersionStrings } from '@/strings/shared';
import { globalStyles } from '@/theme/textStyles';

import { Text } from './Text';

/**
 * `style` is laid on last, so a caller can override the font, the colour and the centring.
 */
type BuildInformationProps = { style?: StyleProp<TextStyle>; testID?: string };

/** One line that tells which build of the app this is. */
export const BuildInformation = ({ style, testID }: BuildInformationProps) => (
  <Text
    testID={testID}
    style={[globalStyles.miniLightFont, globalStyles.colorInk400, styles.centred, style]}
  >
    {VersionStrings.versionText(
      AppConfig.AppVersion,
      AppConfig.BundleVersion,
      AppConfig.IS_PRODUCTION,
    )}
  </Text>
);

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
