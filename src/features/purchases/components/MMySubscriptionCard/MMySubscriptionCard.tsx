/*
 * Shows one subscription as a picture card with its dates, its rate and, on request, a menu
 * button. The description is measured after layout: if it fills two lines, it is cut to one and a
 * link for reading more takes the freed space. The card formats no dates or prices, so its texts
 * must arrive ready to show.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import { PictureCard } from '@/ui-kit/cards/PictureCard/PictureCard';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MLabelView } from '@/ui-kit/text/MLabelView/MLabelView';
import { a11yButton, a11yGroup } from '@/ui-kit/util/a11y';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';

type Props = {
  title: string;
  description: string;
  boundUntil?: string;
  debitedUntil?: string;
  rate: string;
  image: ImageAsset | null;
  showActionButton?: boolean;
  /**
   * Only reachable through the link, so a description that fits on one line gives no way to call
   * it.
   */
  onPressReadMore: () => void;
  onPressActionButton: () => void;
};

/**
 * Sets the height of a description line and serves to count the lines. The limit is 1.5 * 21 =
 * 31.5, so one line (21) stays below it and two lines (42) exceed it.
 */
const LINE_HEIGHT = 21;

export function MMySubscriptionCard({
  title,
  description,
  boundUntil,
  debitedUntil,
  rate,
  image,
  showActionButton = false,
  onPressReadMore,
  onPressActionButton,
}: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  /** True if the description turns out to need a second line. It is then cut to one line, and a "Read more" link
   * appears below. */
  const [hasMultipleLines, setHasMultipleLines] = useState(false);
  // The description starts with room for two lines, because a second line could not be detected
  // otherwise. After the cut, the layout reports about 21 again, but the handler never sets the
  // state back to false. If it did, the text would switch between one and two lines endlessly.
  return (
    <PictureCard
      {...a11yGroup({ label: title, hint: t('accessibility:subscriptionCard') })}
      image={image}
      texts={
        <>
          <LightText type="secondaryBaseBold" numberOfLines={1} title={title} />
          <LightText
            type="secondarySmRegular"
            lineHeight={LINE_HEIGHT}
            numberOfLines={hasMultipleLines ? 1 : 2}
            onLayout={({ nativeEvent }) => nativeEvent.layout.height > 1.5 * LINE_HEIGHT && setHasMultipleLines(true)}
            title={description}
          />
          {hasMultipleLines && (
            <TextLink variant="readMore" title={t('profilePage:readMore')} hint={title} onPress={onPressReadMore} />
          )}
        </>
      }
      end={
        showActionButton && (
          <TouchableOpacity
            {...a11yButton({
              label: t('subscription:manageSubscription'),
              hint: t('accessibility:subscriptionCardMenuHint'),
            })}
            onPress={onPressActionButton}
            style={styles.menu}
          >
            <Icon name="more-vertical" size={20} color={gray[100]} />
          </TouchableOpacity>
        )
      }
      testID="my subscription card"
    >
      <View style={styles.row}>
        <MLabelView title={t('profilePage:boundUntil')} value={boundUntil} />
        <MLabelView title={t('profilePage:rate')} value={rate} />
      </View>
      <MLabelView title={t('profilePage:debitedUntil')} value={debitedUntil} />
    </PictureCard>
  );
}

/**
 * The row puts the first two labels at opposite edges. The third label stands outside it, on a
 * line of its own.
 */
const styles = StyleSheet.create({
  menu: extendTouchArea(12, 12),
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
