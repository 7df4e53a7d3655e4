/*
 * Lays out the info page of the journey: heading, a framed list of illustrated steps, and a button
 * that starts enabling the reminder. The words and pictures come from the journey context, so it
 * has to stand below a MandatoryJourney that has loaded them; otherwise useMDRJourney throws. The
 * button dispatches enableReminder under an event name of its own, which keeps its taps apart from
 * those on the enable page.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Fragment, useEffect, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Divider } from '@/components/lists/Divider';
import { Text } from '@/components/texts/Text';
import { useAppDispatch } from '@/core/store';
import { Picture } from '@/platform/picture';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { BottomBar } from '../BottomBar';
import { enableReminder, reportStep } from './actions';
import { useMDRJourney } from './MandatoryJourney';

/** Shows in three steps how the reminder is switched on. */
export function DREnableInfoModal({
  navigation,
}: {
  /**
   * Only setOptions is needed, so any object with that one method will do.
   */
  navigation: Pick<NavigationProp<ParamListBase>, 'setOptions'>;
}) {
  const { modalTitle, headingText, subheadingText, steps, cta } = useMDRJourney().infoPage;
  const dispatch = useAppDispatch();
  // A layout effect runs before the screen is painted, so the header does not first appear with
  // another title. It runs again if the title changes.
  useLayoutEffect(() => navigation.setOptions({ title: modalTitle }), [navigation, modalTitle]);
  // Reports once per mount. reportStep returns nothing, so React is handed no cleanup.
  useEffect(() => reportStep('drLearnMoreDisplayed'), []);

  // Dividers stand between steps only: three steps get two lines. Each picture takes its width
  // from the content and its height from the ratio, so 300 by 200 gives 1.5, and if the frame
  // leaves only 240 the height falls to 160. Without a cta the button has an empty label but still
  // works, since enableReminder accepts null.
  return (
    <View testID="DREnableInfoModalContainer" style={styles.page}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.heading}>
          {headingText}
        </Text>
        <Text style={styles.subheading}>{subheadingText}</Text>
        <View style={styles.guide}>
          {steps.map(({ title, description, image: { url, dimension } }, index) => (
            <Fragment key={index}>
              {index > 0 && <Divider type="solid" lineStyle={styles.line} />}
              <Picture
                source={{ uri: url }}
                resizeMode="contain"
                style={[
                  styles.picture,
                  { width: dimension.width, aspectRatio: dimension.width / dimension.height },
                ]}
              />
              <Text style={styles.stepTitle}>{title}</Text>
              <Text style={styles.description}>{description}</Text>
            </Fragment>
          ))}
        </View>
      </ScrollView>
      <BottomBar>
        <Button
          testID="DREnableInfoModalButton"
          hugType="centered"
          text={cta?.label ?? ''}
          onPress={() => dispatch(enableReminder('drLearnMoreEnableTapped', cta))}
        />
      </BottomBar>
    </View>
  );
}

/**
 * The maxWidth of the picture is what holds a wide one inside the frame; its inline width alone
 * would let it run over.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: spacing[16], paddingVertical: spacing[24] },
  heading: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500, textAlign: 'center' },
  subheading: {
    ...globalStyles.miniRegularFont,
    ...globalStyles.colorInk400,
    textAlign: 'center',
    marginTop: spacing[8],
    marginBottom: spacing[24],
  },
  guide: {
    padding: spacing[16],
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[8],
  },
  line: { marginVertical: spacing[24] },
  picture: { maxWidth: '100%', alignSelf: 'center', marginBottom: spacing[16] },
  stepTitle: { ...globalStyles.tinySemiBoldFont, ...globalStyles.colorInk500 },
  description: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk400 },
});
