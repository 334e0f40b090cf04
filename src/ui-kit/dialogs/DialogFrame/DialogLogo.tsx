/*
 * Loads the "LOGO" asset and draws it in a box of fixed size, so the texts below don't move when
 * the logo appears late or not at all.
 */
import { StyleSheet, View } from 'react-native';
import { ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { useAppAsset } from '@/ui-kit/pictures/MImage/useAppAsset';
import { getLogoResizedDimensions } from '@/ui-kit/util/imageSize';

/**
 * Computed once, when the module loads. `resizeMode: 'contain'` then fits the picture into this
 * size without distorting it.
 */
const LOGO_SIZE = { width: 104.11, height: getLogoResizedDimensions(100, 12).height };
const IMAGE_OPTIONS = ImageSelectionOptionsFactory.byWidth(105);

/** Shows the club's logo in a dialog. Without a logo, the space stays empty. */
export function DialogLogo() {
  const logo = useAppAsset('LOGO', IMAGE_OPTIONS);
  return (
    <View style={styles.place}>
      {logo && <MImage source={logo.contentUrl} hideLoader style={{ ...LOGO_SIZE, resizeMode: 'contain' }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', height: 38, justifyContent: 'flex-end', marginBottom: 19, width: 104 },
});
