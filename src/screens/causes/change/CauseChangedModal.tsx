/*
 * Fills the screen with a picture, the logo of a cause, a two-line heading, a text and a button.
 * It keeps no state: texts and pictures come from the caller, and presses go back through
 * onContinuePress and onBackPress. The shape of the screen decides padding, overlap and footer
 * before rendering, and the styles then share out the height.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Breakpoint } from '@/components/layout/Breakpoint';
import { Button } from '@/components/buttons/Button';
import { ContentContainer } from '@/components/cards/ContentContainer';
import { useLayout } from '@/components/layout/useLayout';
import { FullScreenModal } from '@/components/overlays/FullScreenModal';
import { Image, type ImageSource } from '@/components/pictures/Image';
import { Text } from '@/components/texts/Text';
import { hasNotch } from '@/core/config/device';
import { pictureAt } from '@/core/helpers/pictureAt';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type CauseChangedModalProps = {
  headerText: string;
  causeName: string;
  descriptionText: string;
  buttonText: string;
  headerImage: ImageSource;
  /**
   * May be missing or null. It goes through pictureAt, and the picture names the "cause" icon as
   * its placeholder.
   */
  causeLogo?: string | null;
  modalVisible: boolean;
  onContinuePress: () => void;
  onBackPress: () => void;
};

/**
 * The keys have to cover both breakpoints that the component hands to ContentContainer: the wide
 * one and the narrow one.
 */
const IMAGE_HEIGHTS = {
  [Breakpoint.Breakpoint375]: 216,
  [Breakpoint.Breakpoint768]: 400,
};

/** Tells the member which cause their donations go to from now on. */
export function CauseChangedModal({
  headerText,
  causeName,
  descriptionText,
  buttonText,
  headerImage,
  causeLogo,
  modalVisible,
  onContinuePress,
  onBackPress,
}: CauseChangedModalProps) {
  const { isLandscape, isTabletDevice, isWide } = useLayout();
  // This padding also counts towards the overlap. The logo starts below the content's padding, so
  // its negative margin first takes back that padding and then goes further: 56 up into the
  // picture on a narrow portrait screen, 44 on a wide one.
  const padding = !isWide ? spacing[16] : isLandscape ? spacing[40] : spacing[24];
  // In portrait the logo overlaps the foot of the picture.
  const overlap = isLandscape ? 0 : padding + (isWide ? 44 : 56);
  // In portrait the footer takes the height that is left and puts the button at its foot, with
  // extra room below it on tablets and devices with a notch. In landscape it simply follows the
  // text.
  const footer = isLandscape
    ? styles.footerLandscape
    : [styles.footerPortrait, { marginBottom: hasNotch() || isTabletDevice ? spacing[40] : 0 }];

  return (
    <FullScreenModal
      visible={modalVisible}
      accessibilityLabel={`${headerText} ${causeName}`}
      onBackPress={onBackPress}
      testID="CauseChangedModal"
    >
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.grow}>
        <ContentContainer
          imageSource={headerImage}
          imageHeightConfig={IMAGE_HEIGHTS}
          breakpoint={isWide ? Breakpoint.Breakpoint768 : Breakpoint.Breakpoint375}
          isLandscape={isLandscape}
          containerStyle={styles.page}
          content={
            <View style={[styles.content, !isLandscape && styles.fill, { padding }]}>
              <View style={[styles.logo, { marginTop: -overlap }]}>
                <Image
                  source={pictureAt(causeLogo)}
                  width={158}
                  height={158}
                  placeHolderImageIcon="cause"
                />
              </View>
              <View>
                <Text style={[globalStyles.zunyXlLightFont, globalStyles.colorInk500]}>
                  {headerText}
                </Text>
                <Text style={[globalStyles.zunyXlMediumFont, globalStyles.colorInk500]}>
                  {causeName}
                </Text>
              </View>
              <Text style={[globalStyles.tinyLightFont, globalStyles.colorInk500]}>
                {descriptionText}
              </Text>
              <View style={footer}>
                <Button
                  text={buttonText}
                  hugType={isLandscape ? 'tiny' : 'centered'}
                  style={isLandscape && styles.atStart}
                  onPress={onContinuePress}
                />
              </View>
            </View>
          }
        />
      </ScrollView>
    </FullScreenModal>
  );
}

/**
 * The portrait footer reaches the bottom through a chain: grow stretches the scrolled area to the
 * screen, fill stretches the content, and footerPortrait takes the rest. The logo's frame of 160
 * leaves one point on each side of the 158 picture, where the border runs.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { width: '100%', gap: spacing[16] },
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  logo: {
    width: 160,
    height: 160,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[4],
  },
  footerPortrait: { flex: 1, justifyContent: 'flex-end' },
  footerLandscape: { marginTop: spacing[16] },
  atStart: { alignSelf: 'flex-start' },
});
