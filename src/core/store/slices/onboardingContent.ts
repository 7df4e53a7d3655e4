/*
 * Keeps the onboarding slides together with the carousel's position and slide interval, each
 * replaced by its own action.
 */
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type OnboardingSlide = {
  key: number;
  image: string | null;
  heading: string;
  content: string;
};

export type OnboardingContentState = {
  carousel: OnboardingSlide[];
  isLoading: boolean;
  /**
   * Stored as sent, without a check against the number of slides; replacing the carousel leaves it
   * as it is.
   */
  paginationIndex: number;
  carouselSlideInterval: number;
};

const replace = replaceField<OnboardingContentState>();

export const onboardingContent = sliceReducer<OnboardingContentState>(
  { carousel: [], isLoading: false, paginationIndex: 0, carouselSlideInterval: 3000 },
  {
    [ACTIONS.OnboardingStackLoading]: replace('isLoading'),
    [ACTIONS.SetOnboardingContent]: replace('carousel'),
    [ACTIONS.SetOnboardingIndex]: replace('paginationIndex'),
    [ACTIONS.SetOnboardingSlideInterval]: replace('carouselSlideInterval'),
  },
);
