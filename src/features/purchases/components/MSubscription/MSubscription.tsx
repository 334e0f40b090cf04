/*
 * Draws one subscription as a card in two parts: picture, names and menu above, and labelled
 * details below. The status decides the tint of the card, the dot on the menu and whether the
 * freeze period is shown. The card holds no state and only reports presses. Most texts arrive
 * formatted, but the freeze period is formatted here.
 */
import { TouchableOpacity, View } from 'react-native';
import type { DayPeriod, ImageAsset } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, a11yGroup } from '@/ui-kit/util/a11y';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';
import type { SubscriptionDisplayStatus } from '../../rules/subscriptionStatus';

type Props = {
  /** The position of the subscription in its group, starting at 1. Read out by screen readers. */
  index: number;
  title: string;
  businessUnit?: string;
  /**
   * Already formatted, like `debitedUntil` and `price`. The card shows these texts unchanged.
   */
  boundUntil: string;
  debitedUntil: string;
  price: string;
  /**
   * The billing interval as a text. With "299" and "month" the card shows "299/month" under the
   * label for a rate. If it is empty, the card shows "299" alone under the label for a price.
   */
  interval: string;
  status: SubscriptionDisplayStatus;
  /**
   * If false, the whole menu button is left out, and with it the dot that marks a required action.
   */
  menuEnabled: boolean;
  image: ImageAsset | null;
  onPressReadMore: () => void;
  onPressActionMenu: () => void;
  /** True if the club also shows its prices in a second currency. The subscription's price is then hidden. */
  alternativeCurrencyType?: boolean;
  /**
   * Shown only while the status is `FROZEN`. With another status it is ignored, even if it is set.
   */
  freezePeriod?: DayPeriod;
};

/** A subscription in the member's list, with its price, its dates and a menu of actions. */
export function MSubscription({
  index,
  title,
  businessUnit,
  boundUntil,
  debitedUntil,
  price,
  interval,
  status,
  menuEnabled,
  image,
  onPressReadMore,
  onPressActionMenu,
  alternativeCurrencyType = false,
  freezePeriod,
}: Props) {
  const { t } = useTranslation();
  const { getLocaleDate } = useDateTimeHelper();
  const { gray } = useThemeColors();
  const styles = useStyles();
  // Maps each status to an extra style, where null keeps the plain card. A required action doesn't
  // tint the card, but is marked by a dot on the menu button. A status added to the type needs an
  // entry here too, as the lookup below relies on it.
  const statusStyles = { FROZEN: styles.frozen, CANCELLED: styles.cancelled, ACTIVE: null, 'ACTION REQUIRED': null };
  return (
    <View
      {...a11yGroup({
        label: title,
        hint: t('accessibility:subscriptionCardHint', { index: String(index), title, price }),
      })}
      style={[styles.card, statusStyles[status]]}
    >
      <View style={styles.upper}>
        <View style={styles.picture}>
          <MImage imageAsset={image} imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER} />
        </View>
        <View style={styles.names}>
          <LightText type="secondaryBaseBold" numberOfLines={1} title={title} />
          {businessUnit ? <LightText type="secondarySmRegular" numberOfLines={1} title={businessUnit} /> : null}
          <TextLink
            variant="readMore"
            type="secondarySmBold"
            title={t('profilePage:readMore')}
            hint={title}
            onPress={onPressReadMore}
            style={styles.link}
          />
        </View>
        {menuEnabled ? (
          <TouchableOpacity
            {...a11yButton({
              label: t('subscription:manageSubscription'),
              hint: t('accessibility:subscriptionCardMenuHint'),
            })}
            onPress={onPressActionMenu}
            style={styles.menu}
          >
            <Icon name="more-vertical" size={24} color={gray[100]} />
            {status === 'ACTION REQUIRED' ? <View style={styles.dot} /> : null}
          </TouchableOpacity>
        ) : null}
      </View>
      <View style={styles.lower}>
        <View style={styles.detailRow}>
          <Detail label={t('subscription:boundUntil')} value={boundUntil} />
          <Detail isRight label={t('subscription:debitedUntil')} value={debitedUntil} />
        </View>
        <View style={styles.detailRow}>
          {alternativeCurrencyType ? null : (
            <Detail
              label={t(interval ? 'subscription:rate' : 'subscription:price').toUpperCase()}
              value={interval ? `${price}/${interval}` : price}
            />
          )}
          {status === 'FROZEN' && freezePeriod ? (
            <Detail
              isRight
              label={t('subscription:freezePeriod')}
              value={`${getLocaleDate(freezePeriod.start)} - ${getLocaleDate(freezePeriod.end)}`}
            />
          ) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * A small label above its value, each cut to one line. `isRight` has two effects: the texts are
 * aligned right within the block, and the block itself moves to the right edge of its row.
 */
function Detail({ label, value, isRight = false }: { label: string; value: string; isRight?: boolean }) {
  const { gray } = useThemeColors();
  const styles = useStyles();
  const textAlign = isRight ? 'right' : 'left';
  return (
    <View style={[styles.detail, isRight && styles.rightDetail]}>
      <MText type="secondary2XsRegular" color={gray[400]} numberOfLines={1} textAlign={textAlign} title={label} />
      <LightText type="secondarySmBold" numberOfLines={1} textAlign={textAlign} title={value} />
    </View>
  );
}

/**
 * The automatic left margin of `rightDetail` matters when the block is alone in its row, for
 * example when the price is hidden and only the freeze period is left. `space-between` would put a
 * single block on the left. The same happens when a narrow card wraps the second block onto a new
 * line. The hidden overflow of `picture` clips the image to the rounded corners, and `dot` is
 * positioned absolutely, so it lies over the menu button without taking up room.
 */
const useStyles = makeStyles((colors) => ({
  card: { backgroundColor: colors.black[500], borderRadius: 8, overflow: 'hidden', padding: 12 },
  frozen: { backgroundColor: colors.accent[1000], borderLeftColor: colors.accent[1200], borderLeftWidth: 4 },
  cancelled: { backgroundColor: colors.accent[1100], borderLeftColor: colors.accent[1300], borderLeftWidth: 4 },
  upper: {
    borderBottomColor: colors.gray[200],
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 12,
    paddingBottom: 12,
  },
  picture: { borderRadius: 4, height: 80, overflow: 'hidden', width: 80 },
  names: { flex: 1, gap: 2 },
  link: { alignSelf: 'flex-start' },
  menu: { ...extendTouchArea(10), alignSelf: 'flex-start' },
  dot: {
    backgroundColor: colors.accent[900],
    borderRadius: 4,
    height: 8,
    position: 'absolute',
    right: 0,
    top: 10,
    width: 8,
  },
  lower: { gap: 8, paddingTop: 12 },
  detailRow: { columnGap: 8, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  detail: { flexShrink: 1 },
  rightDetail: { marginLeft: 'auto' },
}));
