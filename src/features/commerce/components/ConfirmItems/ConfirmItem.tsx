import { View } from 'react-native';
import { GROUP_ACTIVITY_CENTERED_IMG_WIDTH } from '@/foundation/config/constants';
import { extractGroupActivityMainImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import type { Money, Product } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { PictureCard } from '@/ui-kit/cards/PictureCard/PictureCard';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yGroup, getTestID } from '@/ui-kit/util/a11y';

export type ConfirmRow = {
  id: number;
  /** Provides the image. Undefined while the product is loading, or if it could not be loaded. */
  product?: Pick<Product, 'assets'>;
  title: string;
  /** The lines below the title. Each key becomes part of the line's test id. */
  subtitles?: Record<string, string>;
  price?: Money;
  /** The lines below the image. Each key becomes part of the line's test id. */
  lines: Record<string, string>;
};
type Props = Omit<ConfirmRow, 'id'> & {
  rowTestID: string;
  /** The first part of the texts' test ids. */
  textTestID?: string;
};

const RENDITION = ImageSelectionOptionsFactory.byWidth(GROUP_ACTIVITY_CENTERED_IMG_WIDTH);

/** The card of one ordered item on the page where the member pays: a class, a service, an event or a value card. */
export function ConfirmItem({ product, title, subtitles, price, lines, rowTestID, textTestID = rowTestID }: Props) {
  const { t } = useTranslation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const priceText = price ? getFormattedPrice(price) : '';
  const renderTexts = (texts: Record<string, string> = {}) =>
    Object.entries(texts).map(([name, text]) => (
      <LightText
        key={name}
        type="secondary2XsRegular"
        numberOfLines={1}
        testID={getTestID(`${textTestID}_${name}`)}
        title={text}
      />
    ));
  return (
    <PictureCard
      {...a11yGroup({
        label: title,
        hint: t('accessibility:yourCartItemHint', { title, price: priceText }),
      })}
      image={extractGroupActivityMainImage(product, RENDITION)}
      imageTestID={getTestID(`${rowTestID}_image`)}
      testID={getTestID(rowTestID)}
      texts={
        <>
          <LightText
            type="secondary2XsBold"
            numberOfLines={1}
            testID={getTestID(`${textTestID}_title`)}
            title={title}
          />
          {renderTexts(subtitles)}
        </>
      }
      end={
        <LightText
          type="secondaryBaseBold"
          numberOfLines={1}
          testID={getTestID(`${textTestID}_price`)}
          title={priceText}
        />
      }
    >
      <View>{renderTexts(lines)}</View>
    </PictureCard>
  );
}
