import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Image } from '@/components/pictures/Image';
import { Text } from '@/components/texts/Text';
import { colors, spacing } from '@/theme';
import { fontFamilyStyles, globalStyles } from '@/theme/textStyles';

import { CauseCardInformation } from '../pieces/CauseCardInformation';
import { Location } from '../pieces/Location';
import { InviteButton } from './InviteButton';

type CauseHeaderProps = {
  name: string;
  imageUrl?: { uri: string };
  location?: string;
  /** Both as they are to be read. */
  amountRaised: string;
  supporters: string;
  /** Without it there is no button to invite others with. */
  inviteText?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The top of the Cause tab on a phone. */
export function CauseHeader({
  name,
  imageUrl,
  location,
  amountRaised,
  supporters,
  inviteText,
  containerStyle,
}: CauseHeaderProps) {
  return (
    <View style={[styles.header, containerStyle]}>
      <View style={styles.figures}>
        <Image
          source={imageUrl}
          width={80}
          height={80}
          containerBackgroundColor={colors.white}
          placeHolderImageIcon="cause"
        />
        <CauseCardInformation
          size="large"
          raisedInformation={amountRaised}
          supporterInformation={supporters}
          fontFamily={fontFamilyStyles.fontLight}
          fontColor={colors.ink500}
          containerStyle={styles.figureTexts}
        />
      </View>
      <View style={styles.names}>
        <Text role="heading" numberOfLines={3} adjustsFontSizeToFit style={styles.name}>
          {name}
        </Text>
        <Location text={location} />
      </View>
      {inviteText !== undefined && <InviteButton text={inviteText} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: spacing[24], paddingHorizontal: spacing[16] },
  figures: { flexDirection: 'row', alignItems: 'center', gap: spacing[16] },
  figureTexts: { flexShrink: 1 },
  names: { gap: spacing[8] },
  name: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500 },
});
