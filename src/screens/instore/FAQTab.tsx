import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Accordion } from '@/components/lists/Accordion';
import { AccordionItem } from '@/components/lists/AccordionItem';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { spacing } from '@/theme';

const QUESTIONS = [
  'What types of card are supported? ',
  'How are my details kept secure?',
  'Can I shop on brand apps?',
  'Why are the donations rates different?',
  'Still have questions?',
];
const ANSWER = 'Description Description Description';

export function FAQTab() {
  useEffect(() => {
    Analytics.inStore(Event.dashboardFAQTabTapped);
  }, []);

  return (
    <View testID="FAQTab" style={styles.tab}>
      <Accordion>
        {QUESTIONS.map((question, index) => (
          <AccordionItem
            key={`faq-item-${index}`}
            title={question}
            description={ANSWER}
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
