import { Loader } from '@/components/loading/Loader';
import { Text } from '@/components/texts/Text';
import { CauseSearchStrings } from '@/strings/causes';
import { colors, height } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

/** Stands at the foot of the list while its next page is on its way. */
export const LoadingMore = () => (
  <>
    <Loader testID="LoadingMoreLoader" size={height[24]} color={colors.secondary} />
    <Text style={[globalStyles.miniLightFont, globalStyles.colorInk400]}>
      {CauseSearchStrings.loadingMore}
    </Text>
  </>
);
