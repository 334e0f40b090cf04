/*
 * Builds the detail page of a class from the class itself, its product and an optional booking.
 * Values are derived first: date texts, images picked for their display size, and a price. Then
 * the sections are stacked from top to bottom, and those without data or switched off by a prop
 * are left out. Blocks with padding alternate with coloured bands that span the page, and both
 * take their content width from `readableWidth`.
 */
import { type ReactNode, useMemo } from 'react';
import { View } from 'react-native';
import { HEADER_IMG_HEIGHT_PERCENT } from '@/foundation/config/constants';
import {
  extractGroupActivityInfoImages,
  extractGroupActivityMainImage,
  ImageSelectionOptionsFactory,
} from '@/foundation/models/imageAssets';
import type {
  BookingResource,
  CustomerValueCard,
  GroupActivity,
  GroupActivityBooking,
  GroupActivityProduct,
  Money,
} from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { getLocalPrice } from '@/foundation/util/money';
import { useTranslation } from '@/foundation/util/translator';
import { MClassExternalMessage } from '@/ui-kit/cards/MClassExternalMessage/MClassExternalMessage';
import { MGroupTrainingInfoPolicies } from '@/ui-kit/cards/MGroupTrainingInfoPolicies/MGroupTrainingInfoPolicies';
import { MGroupTrainingLocation } from '@/ui-kit/cards/MGroupTrainingLocation/MGroupTrainingLocation';
import { MInstructor } from '@/ui-kit/cards/MInstructor/MInstructor';
import { MServiceDateTime } from '@/ui-kit/dates/MServiceDateTime/MServiceDateTime';
import { useDateTimeTexts } from '@/ui-kit/dates/MServiceDateTime/useDateTimeTexts';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MConfirmTotal } from '@/ui-kit/receipts/MConfirmTotal/MConfirmTotal';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getImageHeight } from '@/ui-kit/util/imageSize';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { getScreenWidth } from '@/ui-kit/util/screen';
import { MServiceHeader } from '../MServiceHeader/MServiceHeader';
import { getHeaderAvailability } from './getHeaderAvailability';
import { IMAGE_SIZE, ImageStrip } from './ImageStrip';

type Props = {
  groupActivity: GroupActivity;
  /**
   * Supplies the images, the description, the general price and whether participants must pay.
   */
  product: GroupActivityProduct;
  /** The member's own price, if it differs from the general one. */
  memberPrice?: Money;
  /**
   * Affects just the header, through `getHeaderAvailability`; the sections below do not depend on
   * it.
   */
  booking?: GroupActivityBooking | null;
  onPressInfoButton?: () => void;
  /**
   * Passed to the header, where a waiting list or drop-in places can still appear if this is
   * false.
   */
  showAvailableSlots?: boolean;
  /**
   * True is not enough: the instructor band also needs at least one entry in `instructors`.
   */
  showInstructor?: boolean;
  showRoomName?: boolean;
  /**
   * Decides whether the instructor band appears and is passed on to it, but the name shown there
   * comes from the first instructor of `groupActivity`. With an empty list there is no band, even
   * if the class names an instructor.
   */
  instructors?: BookingResource[];
  /**
   * Here it matters only whether the list is empty. The note about value cards sits inside the
   * price section, so it is also absent when no price is shown.
   */
  validValueCards?: CustomerValueCard[];
};

/** Shows all details of a class: image, free places, time, instructor, location, price and description. */
export function MGroupActivityDetail({
  groupActivity,
  product,
  memberPrice = product.price,
  booking,
  onPressInfoButton,
  showAvailableSlots = true,
  showInstructor = true,
  showRoomName = true,
  instructors = [],
  validValueCards = [],
}: Props) {
  const { t } = useTranslation();
  const { getFormattedPrice } = useCurrencyFormatter();
  const styles = useStyles();
  const dateTime = useDateTimeTexts(groupActivity.duration);
  // Selecting by screen width happens again when `product` changes, not on each render. The
  // product object must therefore be replaced rather than mutated for a new image to show up.
  const mainImage = useMemo(
    () => extractGroupActivityMainImage(product, ImageSelectionOptionsFactory.byWidth(getScreenWidth())),
    [product],
  );
  // Asks for images at the thumbnail size of `ImageStrip`, so both follow the same constant. An
  // empty result leaves the strip out.
  const infoImages = useMemo(
    () =>
      extractGroupActivityInfoImages(product, ImageSelectionOptionsFactory.byWidthAndHeight(IMAGE_SIZE, IMAGE_SIZE)),
    [product],
  );
  const { participantsMustPay, description } = product;
  // `memberPrice` has already fallen back to `product.price` if the caller passed none, so the
  // general price is the second argument for members without their own. The result is shown only
  // if participants must pay and it is not empty.
  const price = getLocalPrice(groupActivity.price, memberPrice);
  // The header comes first and has no padding around it, so its image can reach the edges.
  // `getHeaderAvailability` is spread before the other props, so a prop written after it would win
  // if both had the same name.
  return (
    <View style={styles.page} testID={getTestID('group_activity_detail_page')}>
      <MServiceHeader
        {...getHeaderAvailability(groupActivity, booking)}
        height={getImageHeight(HEADER_IMG_HEIGHT_PERCENT, 200)}
        imageAsset={mainImage}
        showAvailableSlots={showAvailableSlots}
        title={groupActivity.name ?? ''}
      />
      {groupActivity.externalMessage ? (
        <FullWidthBand>
          <MClassExternalMessage message={groupActivity.externalMessage} numberOfLines={0} />
        </FullWidthBand>
      ) : null}
      <View style={styles.block}>
        <MServiceDateTime {...dateTime} />
      </View>
      {showInstructor && instructors.length > 0 ? (
        <FullWidthBand>
          <MInstructor name={groupActivity.instructors?.[0]?.name} avatarSize={62} instructors={instructors} />
        </FullWidthBand>
      ) : null}
      <View style={[styles.block, styles.bordered, styles.details]}>
        <MGroupTrainingLocation
          facilityName={groupActivity.businessUnit?.name}
          roomName={groupActivity.locations?.[0]?.name}
          showRoomName={showRoomName}
        />
        {participantsMustPay && price ? (
          <View>
            <MConfirmTotal label={t('common:price')} total={getFormattedPrice(price)} />
            {validValueCards.length > 0 && <ValueCardNote />}
          </View>
        ) : null}
        {description ? <MHtmlRenderComponent content={description} /> : null}
        {infoImages.length > 0 && <ImageStrip images={infoImages} />}
      </View>
      <View style={[styles.block, styles.bordered]}>
        <MGroupTrainingInfoPolicies onPress={onPressInfoButton} />
      </View>
    </View>
  );
}

/**
 * The outer view carries the background and the inner one limits the content, so the colour fills
 * the whole width even where the text is kept narrower. Used for the external message and the
 * instructors.
 */
function FullWidthBand({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <View style={styles.bandContent}>{children}</View>
    </View>
  );
}

/** Says below the price that the member has a value card for this class. */
function ValueCardNote() {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const styles = useStyles();
  return (
    <View style={styles.note}>
      <Icon name="ticket-confirmation-outline" size={15} color={primary[100]} />
      <MText type="secondary2XsRegular" color={primary[100]} title={t('groupActivityDetailsPage:valueCardMsg')} />
    </View>
  );
}

/**
 * The padding of 24 in `block` is counted twice, left and right, as `SIDES` (48) in `ImageStrip`.
 * If one changes, the other has to follow, or the fade appears at the wrong number of images.
 */
const useStyles = makeStyles((colors) => ({
  page: { paddingBottom: 80 },
  block: { ...readableWidth, padding: 24 },
  bordered: { borderBottomWidth: 2, borderColor: colors.black[400] },
  details: { gap: 24 },
  band: { backgroundColor: colors.primary[600], justifyContent: 'center', minHeight: 40 },
  bandContent: { ...readableWidth, paddingHorizontal: 24, paddingVertical: 12 },
  note: {
    alignItems: 'center',
    backgroundColor: colors.primary[600],
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 12,
  },
}));
