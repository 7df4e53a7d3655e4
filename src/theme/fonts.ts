import { Figtree_300Light } from '@expo-google-fonts/figtree/300Light';
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_400Regular_Italic } from '@expo-google-fonts/figtree/400Regular_Italic';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold';
import { Figtree_600SemiBold_Italic } from '@expo-google-fonts/figtree/600SemiBold_Italic';

/**
 * The brand's type family is licensed and not part of this project. An open one is loaded under
 * its names; the licensed files take over here, and nowhere else.
 */
export const fontFiles = {
  'SofiaPro-Light': Figtree_300Light,
  'SofiaPro-Regular': Figtree_400Regular,
  'SofiaPro-Medium': Figtree_500Medium,
  'SofiaPro-SemiBold': Figtree_600SemiBold,
};

/** Only some texts of the content have italics: these are not loaded before. */
export const getItalicFonts = () => ({
  'SofiaPro-Italic': Figtree_400Regular_Italic,
  'SofiaPro-SemiBoldItalic': Figtree_600SemiBold_Italic,
});

export type FontFamily = keyof typeof fontFiles;
