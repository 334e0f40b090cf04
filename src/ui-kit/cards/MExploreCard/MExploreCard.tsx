/*
 * Lays out a coloured stripe, an image and up to three texts in a row of fixed height. It has no
 * press handling, so a parent that wants a pressable card has to wrap it. `information` switches
 * the text colours, and `categoryLevel` both adds a line and shortens the description.
 */
import { View } from 'react-native';
import { ConfigEnvTypes, ENV_TYPE } from '@/foundation/config/settings';
import type { ImageAsset } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { type ImageSource, MImage } from '@/ui-kit/pictures/MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { MText } from '@/ui-kit/text/MText/MText';
import { getSimpleTextFormatWithRegex } from '@/ui-kit/util/htmlText';

type Props = {
  image?: ImageAsset | null;
  title?: string;
  /**
   * Takes one line from the description, which then gets 3 instead of 4. With a title of two
   * lines, the texts need at most six lines either way, which matters because the card cannot
   * grow.
   */
  categoryLevel?: string;
  /** May be HTML. */
  subTitle?: string | null;
  /** Whether the card is for a category that only has information. Changes the colours. */
  information?: boolean;
  /** Shown instead of `image`. */
  forceImage?: ImageSource;
};

/** A card for a web category, with a small image on the left. */
export function MExploreCard({ image, title, categoryLevel, subTitle, information = false, forceImage }: Props) {
  const { t } = useTranslation();
  const { black, gray, primary } = useThemeColors();
  const styles = useStyles();
  // Used for the title and the category level, so the two match.
  const titleColor = information ? primary[100] : gray[100];
  // The loader is hidden in the screenshot environment, so that it does not end up in the
  // pictures.
  return (
    <View style={styles.card}>
      <View style={styles.stripe} />
      <View style={styles.picture}>
        <MImage
          imageAsset={image}
          imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER}
          source={forceImage}
          forceSource
          hideLoader={ENV_TYPE === ConfigEnvTypes.screenshot}
        />
      </View>
      <View style={styles.texts}>
        <MText
          type="primarySmBoldUpper"
          color={titleColor}
          numberOfLines={2}
          accessibilityHelper={t('accessibility:cardTitle')}
          title={title}
        />
        {categoryLevel ? (
          <MText
            type="secondary3XsRegular"
            color={titleColor}
            numberOfLines={1}
            style={styles.level}
            accessibilityHelper={t('accessibility:cardSubTitle')}
            title={categoryLevel}
          />
        ) : null}
        <MText
          type="secondaryXsMedium"
          color={information ? black[100] : black[200]}
          numberOfLines={categoryLevel ? 3 : 4}
          accessibilityHelper={t('accessibility:cardDescription')}
          title={getSimpleTextFormatWithRegex(subTitle)}
        />
      </View>
    </View>
  );
}

/**
 * The image takes 35% of the card up to 124, a limit reached at a width of about 354. A card 320
 * wide gives it 112. At 400, 35% would be 140, so it gets 124, and the texts share the remaining
 * 273 after the stripe, including their padding.
 */
const useStyles = makeStyles((colors) => ({
  card: {
    backgroundColor: colors.black[500],
    flexDirection: 'row',
    height: 134,
    marginVertical: 6,
    overflow: 'hidden',
  },
  stripe: { backgroundColor: colors.primary[200], width: 3 },
  picture: { maxWidth: 124, width: '35%' },
  texts: { flex: 1, gap: 2, justifyContent: 'center', paddingHorizontal: 20 },
  level: { marginVertical: 1 },
}));
