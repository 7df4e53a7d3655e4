/** The deck under its other name: the list shows it once. */
export { Basic, default } from './LogoImageDeck.stories';
