/*
 * Lists the questions about in-store donations as an accordion and logs one event when the tab is
 * mounted. The questions come from the strings, and they all share a single answer text.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Accordion } from '@/components/lists/Accordion';
import { AccordionItem } from '@/components/lists/AccordionItem';
import { Analytics } from '@/core/analytics/Analytics';
import { InstoreFAQStrings } from '@/strings/instore';
import { spacing } from '@/theme';

export function FAQTab() {
  useEffect(() => {
    Analytics.inStore('dashboardFAQTabTapped');
  }, []);

  // The index can serve as the key because the questions are a fixed list that is not reordered
  // while drawn.
  return (
    <View testID="FAQTab" style={styles.tab}>
      <Accordion>
        {InstoreFAQStrings.questions.map((question, index) => (
          <AccordionItem
            key={`faq-item-${index}`}
            title={question}
            description={InstoreFAQStrings.answer}
            viewKey={`test-${index + 1}`}
          />
        ))}
      </Accordion>
    </View>
  );
}

const styles = StyleSheet.create({
  // The accordion has a margin of 24 of its own.
  tab: { marginTop: spacing[8], marginHorizontal: -spacing[24] },
});
