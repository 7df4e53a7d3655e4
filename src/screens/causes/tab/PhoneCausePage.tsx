import { StyleSheet, View } from 'react-native';

import { CauseStrings, buildCauseAmount } from '@/strings/causes';
import { colors, spacing } from '@/theme';

import { LoadingCauseInformation } from '../pieces/LoadingCauseInformation';
import { CauseHeader } from './CauseHeader';
import { ScrollingPage } from './ScrollingPage';
import { TopSupporterDetails } from './TopSupporterDetails';
import type { CausePageProps } from './types';

function Header({ causeDetails, inviteText }: Omit<CausePageProps, 'facts'>) {
  if (!causeDetails || inviteText === undefined) {
    return (
      <View style={[styles.header, styles.loading]}>
        <LoadingCauseInformation imageAlign="top" imageSize="M" />
      </View>
    );
  }
  const { name, location, logoUrl, amountRaised, supporters } = causeDetails;
  return (
    <CauseHeader
      name={name}
      location={location}
      imageUrl={logoUrl}
      amountRaised={buildCauseAmount(amountRaised)}
      supporters={CauseStrings.headerSupporters(supporters)}
      inviteText={inviteText}
      containerStyle={styles.header}
    />
  );
}

export const PhoneCausePage = ({ facts, ...header }: CausePageProps) => (
  <ScrollingPage
    sections={[
      <Header key="header" {...header} />,
      <TopSupporterDetails key="content" {...facts} />,
    ]}
  />
);

const styles = StyleSheet.create({
  header: { paddingVertical: spacing[24], backgroundColor: colors.secondary },
  loading: { paddingHorizontal: spacing[16], backgroundColor: colors.secondaryCanvas },
});
