/*
 * Draws one offer as a row, with the texts in one half and the picture, its banner and an optional
 * control in the other. Its content comes in through props; the one thing the card finds out by
 * itself is whether the description fills the space it may take. That is known only after the
 * first layout, so the card first renders without the "read more" link, then measures the text and
 * renders again with the link if needed.
 */
import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yGroup, getTestID } from '@/ui-kit/util/a11y';

/** The props that `MSubscriptionCard` and `MAdditionCard` pass on unchanged. */
export type OfferProps = {
  title?: string;
  price?: string;
  /**
   * Goes to `MImage` together with a placeholder, so a caller can pass null or leave it out.
   */
  image?: ImageAsset | null;
  /**
   * Without a text the whole banner is left out, even if a background color is given.
   */
  bannerText?: string;
  bannerBackgroundColor?: string;
  /**
   * Called only from the "read more" link, so it never fires for a description that stays below
   * `descriptionLines`.
   */
  onPressReadMore?: () => void;
};

type Props = OfferProps & {
  /** Prefix of all test ids in the card. */
  name: 'subscription_card' | 'addition_card';
  /**
   * Joined with the title in the card's accessibility group, so that the card as a whole has a
   * label and a hint.
   */
  spokenHint: string;
  label?: string;
  /** Plain text. */
  description?: string;
  /** The maximum number of lines. A description that fills them all gets a link to the full text. */
  descriptionLines: number;
  /** Shown before the price. */
  priceLabel?: string;
  /**
   * Changes only the color of the border.
   */
  isHighlighted: boolean;
  /** A button or a label in front of the image. */
  control?: ReactNode;
};

/**
 * Used both to draw the description and to turn its measured height back into a number of lines.
 * The two uses must share this value, or the count of lines would be wrong.
 */
const LINE_HEIGHT = 17;
/**
 * Applied to `bannerBackgroundColor`. Without that color the banner gets no background, and its
 * text stands directly on the image.
 */
const BANNER_OPACITY = 0.8;

/** A membership or an addition, with the text on the left and the image on the right. */
export function OfferCard({
  name,
  spokenHint,
  title,
  label,
  description,
  descriptionLines,
  priceLabel,
  price,
  image,
  bannerText,
  bannerBackgroundColor,
  isHighlighted,
  control,
  onPressReadMore,
}: Props) {
  const { t } = useTranslation();
  const { black, gray, primary } = useThemeColors();
  const styles = useStyles();
  const [isLong, setIsLong] = useState(false);
  // The text is cut off at `descriptionLines`, so its height can't show how much is hidden, only
  // that the limit is reached. With a limit of 3, a height of 51 gives 51 / 17 = 3 and shows the
  // link, while 34 gives 2 and doesn't. Rounding absorbs small deviations in the measured height,
  // such as 50.7.
  const detectLongText = ({ nativeEvent }: LayoutChangeEvent) =>
    setIsLong(Math.round(nativeEvent.layout.height / LINE_HEIGHT) >= descriptionLines);
  return (
    <View
      {...a11yGroup({ label: title, hint: spokenHint })}
      style={[styles.card, isHighlighted && styles.highlighted]}
      testID={getTestID(name)}
    >
      <View style={styles.texts}>
        <LightText type="secondaryBaseBold" numberOfLines={2} testID={getTestID(`${name}_title`)} title={title} />
        {label ? <MText type="secondary2XsRegular" color={gray[400]} numberOfLines={1} title={label} /> : null}
        <LightText
          type="secondary2XsRegular"
          lineHeight={LINE_HEIGHT}
          numberOfLines={descriptionLines}
          onLayout={detectLongText}
          testID={getTestID(`${name}_description`)}
          title={description}
        />
        {isLong ? (
          <TextLink
            variant="readMore"
            title={t('profilePage:readMore')}
            hint={title}
            onPress={onPressReadMore}
            style={styles.readMore}
            testID={getTestID('read_more_link')}
          />
        ) : null}
        <View style={styles.price}>
          <LightText type="secondary2XsRegular" title={priceLabel} />
          <MText type="secondaryLgBold" color={primary[100]} testID={getTestID(`${name}_price`)} title={price} />
        </View>
      </View>
      <View style={styles.picture}>
        <View style={styles.cover}>
          <MImage imageAsset={image} imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER} />
        </View>
        {bannerText ? (
          <View
            style={[
              styles.banner,
              { backgroundColor: bannerBackgroundColor && setOpacity(bannerBackgroundColor, BANNER_OPACITY) },
            ]}
          >
            <LightText type="secondary2XsBold" numberOfLines={1} textAlign="center" title={bannerText} />
          </View>
        ) : null}
        {control ? (
          <Gradient colors={[black[0], black[600]]} style={styles.control}>
            {control}
          </Gradient>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The card always has a border, transparent unless highlighted, so highlighting doesn't move the
 * content. `cover` fills the picture area behind the banner, and `control` lies over its lower
 * half. The automatic top margin pushes the price to the bottom of the text column, however short
 * the description is.
 */
const useStyles = makeStyles((colors) => ({
  card: {
    backgroundColor: colors.black[500],
    borderColor: colors.transparent,
    borderRadius: 8,
    borderWidth: 1,
    flexDirection: 'row',
    minHeight: 162,
    overflow: 'hidden',
  },
  highlighted: { borderColor: colors.primary[100] },
  texts: { flex: 1, gap: 4, padding: 12 },
  readMore: { alignSelf: 'flex-start' },
  price: {
    alignItems: 'baseline',
    columnGap: 6,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    marginTop: 'auto',
  },
  picture: { flex: 1, minHeight: 183 },
  cover: { bottom: 0, left: 0, position: 'absolute', right: 0, top: 0 },
  banner: { paddingHorizontal: 8, paddingVertical: 4 },
  control: {
    alignItems: 'center',
    bottom: 0,
    height: '50%',
    justifyContent: 'flex-end',
    left: 0,
    paddingBottom: 12,
    paddingHorizontal: 16,
    position: 'absolute',
    right: 0,
  },
}));
