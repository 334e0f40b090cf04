/*
 * Stacks three layers: the picture, a gradient, and the title with a pill for the free places.
 * Their order matters, because later siblings are drawn on top: the gradient must follow the
 * picture to tint it, and precede the texts so as not to cover them.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { SERVICE_HEADER_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { MHeading } from '@/ui-kit/text/MHeading/MHeading';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = {
  title: string;
  /**
   * Sets both the container and the picture, so that they match.
   */
  height?: number;
  imageAsset?: ImageAsset | null;
  /** The number of free places. Hidden if it is 0. */
  sessions?: number;
};

/** The image at the top of a service's or an event's page, with the name and the number of free places on it. */
export function MServiceDetailHeader({ title, height = 328, imageAsset, sessions = 0 }: Props) {
  // The pill uses the singular text for 1 and the plural from 2. Leaving the number out has the
  // same effect as 0.
  const { t } = useTranslation();
  // The gradient's colours and locations pair up by position, so both lists need the same length.
  // The repeated black[0] keeps that colour unchanged from 0.2 to 0.55.
  const { black, gray } = useThemeColors();
  const styles = useStyles();
  return (
    <View style={{ height }}>
      <MImage imageAsset={imageAsset} imageHeight={height} imagePlaceHolder={SERVICE_HEADER_PLACEHOLDER} />
      <Gradient
        colors={[setOpacity(black[600], 0.67), black[0], black[0], black[600]]}
        locations={[0, 0.2, 0.55, 0.85]}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.summary}>
        <MHeading title={title} />
        {sessions ? (
          <View style={styles.pill} testID={getTestID('service_slots')}>
            <MText
              type="secondarySmBold"
              color={gray[100]}
              title={`${sessions} ${t(sessions > 1 ? 'services:slots' : 'services:slot')}`}
            />
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The summary is anchored at the bottom, so a longer title grows upwards. In the pill, a radius
 * above half the height of 35 gives round ends, and flex-start keeps it as wide as its text.
 */
const useStyles = makeStyles((colors) => ({
  summary: { bottom: 0, gap: 30, left: 0, paddingBottom: 20, paddingHorizontal: 24, position: 'absolute', right: 0 },
  pill: {
    alignSelf: 'flex-start',
    backgroundColor: colors.primary[200],
    borderRadius: 35,
    height: 35,
    justifyContent: 'center',
    paddingHorizontal: 31,
  },
}));
