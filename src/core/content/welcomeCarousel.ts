/** The cards that introduce the service to a visitor, and how often they show. */
import { storage } from '@/platform/storage';
import { windowFacts } from '@/platform/windowFacts';

import { reportFailure } from '../analytics/reportFailure';
import { AppConfig } from '../config/AppConfig';
import { ContentCacheClient } from '../api/ContentCacheClient';

export type WelcomeCarouselCard = {
  _metadata: { uid: string };
  heading: string;
  content: string;
  cardImage?: { type: 'image' | 'lottie'; file?: { url?: string; uid: string } | null } | null;
  /** For wide windows. */
  imageLg?: { url?: string } | null;
  /** Empty texts mean no button. */
  callToAction?: { title?: string; href?: string } | null;
  phoneCloseColour?: string;
  tabletCloseColour?: string;
};

type Entries = { carousel: WelcomeCarouselCard[] }[];
type WelcomeCards = {
  iosEntries?: Entries;
  androidEntries?: Entries;
  defaultEntries: Entries;
};

const COUNTER = AppConfig.countSinceWelcomeModalDisplayed;

/** Null when the visitor is to be spared the cards this time, or when they cannot be had. */
export async function getWelcomeCarousel(): Promise<WelcomeCarouselCard[] | null> {
  try {
    const count = parseInt((await storage.getItem(COUNTER)) ?? '1', 10);
    if (count < 1) {
      await storage.setItem(COUNTER, String(count + 1));
      return null;
    }
    const cards = await ContentCacheClient.getContentByTypeAndId<WelcomeCards>(
      'mobile_app_welcome_carousel',
      `${AppConfig.appName}_welcome_cards`,
    );
    const [entry = cards.defaultEntries[0]] = cards[`${windowFacts.platformName}Entries`] ?? [];
    return entry.carousel;
  } catch (error) {
    reportFailure('Failed to retrieve welcome carousel', error);
    return null;
  }
}

/** The next welcome screen shows no cards, the one after it does again. */
export const dismissWelcomeCarousel = () => storage.setItem(COUNTER, '0');
