import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

/** A refusal shows at the head of the form, out of sight for whoever sends it from further down. */
export function useErrorInView(errorMessage: string) {
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    if (errorMessage) scrollView.current?.scrollTo({ y: 0 });
  }, [errorMessage]);
  return scrollView;
}
