/*
 * Draws one value card as a picture card with its texts passed in as props. Title and balance sit
 * beside the price in the slots that `PictureCard` offers, and the row with the expiry is handed
 * over as its children. No state is kept, and only the label before the expiry is translated here.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { PictureCard } from '@/ui-kit/cards/PictureCard/PictureCard';
import { LightText } from '@/ui-kit/text/LightText/LightText';

/**
 * `balance`, `price` and `expiry` are shown exactly as given, so the caller must format amounts
 * and dates beforehand.
 */
type Props = { title: string; balance: string; price: string; expiry: string; image: ImageAsset | null };

export function MValueCard({ title, balance, price, expiry, image }: Props) {
  const { t } = useTranslation();
  return (
    <PictureCard
      image={image}
      texts={
        <>
          <LightText type="secondaryBaseBold" numberOfLines={1} title={title} />
          <LightText type="secondarySmRegular" numberOfLines={2} title={balance} />
        </>
      }
      end={<LightText type="secondaryMdBold" numberOfLines={1} title={price} />}
      testID="value card"
    >
      <View style={styles.row}>
        <LightText type="secondary2XsRegular" numberOfLines={1} title={t('profilePage:validUntil')} />
        <LightText type="secondary2XsBold" numberOfLines={1} title={expiry} />
      </View>
    </PictureCard>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
