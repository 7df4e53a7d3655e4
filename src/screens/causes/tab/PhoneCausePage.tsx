/*
 * Builds the phone page from two sections, header and content. Only the header waits for the
 * cause; the content gets the facts and is drawn from the start.
 */
import { StyleSheet } from 'react-native';

import { CauseStrings, buildCauseAmount } from '@/strings/causes';
import { colors, spacing } from '@/theme';

import { CauseHeader, LoadingCauseHeader } from './CauseHeader';
import { ScrollingPage } from './ScrollingPage';
import { TopSupporterDetails } from './TopSupporterDetails';
import type { CausePageProps } from './types';

function Header({ causeDetails, invitation }: Omit<CausePageProps, 'facts'>) {
  // The loading style comes second, so its paler background replaces the header's while the
  // padding stays the same.
  if (!causeDetails) return <LoadingCauseHeader containerStyle={[styles.header, styles.loading]} />;
  const { name, location, logoUrl, amountRaised, supporters } = causeDetails;
  return (
    <CauseHeader
      name={name}
      location={location}
      imageUrl={logoUrl}
      amountRaised={buildCauseAmount(amountRaised)}
      supporters={CauseStrings.headerSupporters(supporters)}
      invitation={invitation}
      containerStyle={styles.header}
    />
  );
}

/**
 * The facts are split off for the content, and what remains is just what Header takes.
 */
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
  loading: { backgroundColor: colors.secondaryCanvas },
});
