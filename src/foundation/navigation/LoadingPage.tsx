/*
 * Fills the screen with either the club's logo or a rotating loader. The route parameter
 * `showLogo` and the logo asset together decide which one appears, and the background colour
 * follows the same decision.
 */
import { StyleSheet, View } from 'react-native';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { useAppAsset } from '@/ui-kit/pictures/MImage/useAppAsset';
import { SpinningIcon } from '@/ui-kit/pictures/SpinningIcon/SpinningIcon';
import { a11yLabelAndHint } from '@/ui-kit/util/a11y';
import { getLogoResizedDimensions } from '@/ui-kit/util/imageSize';
import { initialScreenSize } from '@/ui-kit/util/screen';
import { ImageSelectionOptionsFactory } from '../models/imageAssets';
import { useThemeColors } from '../store/theme';
import { useTranslation } from '../util/translator';
import { useRouteParams } from './useAppNavigation';

/** Shown while the app starts. After the member has entered the code of a club, it shows the club's logo for a
 * moment. */
export function LoadingPage() {
  const { t } = useTranslation('accessibility');
  const { showLogo } = useRouteParams('Loading');
  const logo = useAppAsset('LOGO', ImageSelectionOptionsFactory.byWidth(initialScreenSize.width / 2));
  const colors = useThemeColors();
  // Falsy if the route doesn't ask for the logo or no logo is available yet, so the loader also
  // covers the case of a missing asset.
  const logoUrl = showLogo && logo?.contentUrl;
  // Without a logo, 1 by 1 keeps the arguments numeric; the resulting size is then not used,
  // because the loader is shown.
  const { width, height } = getLogoResizedDimensions(logo?.imageWidth || 1, logo?.imageHeight || 1);
  return (
    <View
      style={[styles.page, { backgroundColor: logoUrl ? colors.primary[600] : colors.black[300] }]}
      testID="loading screen"
      accessible
      {...a11yLabelAndHint({ label: t('loadingScreen'), hint: t('loadingScreenHint') })}
    >
      <MFocusAwareStatusBar />
      {logoUrl ? (
        <MImage source={logoUrl} imageWidth={width} imageHeight={height} hideLoader />
      ) : (
        <SpinningIcon name="loader" size={100} color={colors.primary[400]} isRotating />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', flex: 1, justifyContent: 'center' } });
