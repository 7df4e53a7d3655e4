import { ScrollView, StyleSheet, View } from 'react-native';

import { Image } from '@/components/pictures/Image';
import { Text } from '@/components/texts/Text';
import { pictureAt } from '@/core/helpers/pictureAt';
import { SignUpCauseSearchStrings, buildCauseAmount } from '@/strings/causes';
import { colors, spacing } from '@/theme';
import { fontFamilyStyles, globalStyles } from '@/theme/textStyles';

import { CauseCardInformation } from '../pieces/CauseCardInformation';
import { LoadingCauseInformation } from '../pieces/LoadingCauseInformation';
import { Location } from '../pieces/Location';
import { Information, type CauseInfoProps } from './Information';
import { SupportCauseButton } from './SupportCauseButton';

export function PhoneCauseInfo({ cause, isLoading, onSupport, ...facts }: CauseInfoProps) {
  return (
    <ScrollView bounces={false} stickyHeaderIndices={[1]} style={styles.page}>
      <View style={styles.header}>
        {isLoading ? (
          <LoadingCauseInformation imageAlign="top" imageSize="M" />
        ) : (
          <View testID="RetailerCard" style={styles.card}>
            <Image
              source={pictureAt(cause.logo)}
              width={160}
              height={160}
              containerBackgroundColor={colors.white}
              placeHolderImageIcon="cause"
            />
            <Text role="heading" numberOfLines={3} adjustsFontSizeToFit style={styles.name}>
              {cause.name}
            </Text>
            <Location text={cause.location} containerStyle={styles.location} />
            <CauseCardInformation
              size="xl"
              fontColor={colors.ink500}
              fontFamily={fontFamilyStyles.fontLight}
              raisedInformation={buildCauseAmount(String(cause.amountRaised))}
              supporterInformation={SignUpCauseSearchStrings.supporters(cause.supporters ?? 0)}
              containerStyle={styles.figures}
            />
          </View>
        )}
      </View>
      <View style={styles.button}>
        <SupportCauseButton hugType="centered" onPress={onSupport} />
      </View>
      <Information cause={cause} isLoading={isLoading} {...facts} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: {
    paddingHorizontal: spacing[16],
    paddingTop: spacing[40],
    paddingBottom: spacing[32],
    backgroundColor: colors.secondary,
  },
  card: { overflow: 'hidden' },
  name: { ...globalStyles.zunyxlLightFont, ...globalStyles.colorInk500, marginTop: spacing[32] },
  location: { marginTop: spacing[8] },
  figures: { marginTop: spacing[24] },
  button: {
    paddingHorizontal: spacing[16],
    paddingBottom: spacing[40],
    backgroundColor: colors.secondary,
  },
});
