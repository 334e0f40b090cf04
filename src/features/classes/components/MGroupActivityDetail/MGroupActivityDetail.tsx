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
import { column } from '@/ui-kit/util/readableWidth';
import { getScreenWidth } from '@/ui-kit/util/screen';
import { MServiceHeader } from '../MServiceHeader/MServiceHeader';
import { getHeaderPlaces } from './getHeaderAvailability';
import { IMAGE_SIZE, ImageStrip } from './ImageStrip';

type Props = {
  groupActivity: GroupActivity;
  product: GroupActivityProduct;
  /** What the member pays, where it is not what everybody does. */
  ownPrice?: Money;
  booking?: GroupActivityBooking | null;
  onPressInfoButton?: () => void;
  showAvailableSlots?: boolean;
  showInstructor?: boolean;
  showRoomName?: boolean;
  instructors?: BookingResource[];
  /** Those of the member's that can pay for this class. */
  validValueCards?: CustomerValueCard[];
};

/** All there is to know about one class. */
export function MGroupActivityDetail({
  groupActivity,
  product,
  ownPrice = product.price,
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
  const mainImage = useMemo(
    () => extractGroupActivityMainImage(product, ImageSelectionOptionsFactory.byWidth(getScreenWidth())),
    [product],
  );
  const infoImages = useMemo(
    () =>
      extractGroupActivityInfoImages(product, ImageSelectionOptionsFactory.byWidthAndHeight(IMAGE_SIZE, IMAGE_SIZE)),
    [product],
  );
  const { participantsMustPay, description } = product;
  const price = getLocalPrice(groupActivity.price, ownPrice);
  return (
    <View style={styles.page} testID={getTestID('group_activity_detail_page')}>
      <MServiceHeader
        {...getHeaderPlaces(groupActivity, booking)}
        height={getImageHeight(HEADER_IMG_HEIGHT_PERCENT, 200)}
        imageAsset={mainImage}
        showAvailableSlots={showAvailableSlots}
        title={groupActivity.name ?? ''}
      />
      {groupActivity.externalMessage ? (
        <Band>
          <MClassExternalMessage message={groupActivity.externalMessage} numberOfLines={0} />
        </Band>
      ) : null}
      <View style={styles.block}>
        <MServiceDateTime {...dateTime} />
      </View>
      {showInstructor && instructors.length > 0 ? (
        <Band>
          <MInstructor name={groupActivity.instructors?.[0]?.name} avatarSize={62} instructors={instructors} />
        </Band>
      ) : null}
      <View style={[styles.block, styles.closed, styles.details]}>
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
      <View style={[styles.block, styles.closed]}>
        <MGroupTrainingInfoPolicies onPress={onPressInfoButton} />
      </View>
    </View>
  );
}

function Band({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <View style={styles.inBand}>{children}</View>
    </View>
  );
}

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

const useStyles = makeStyles((colors) => ({
  page: { paddingBottom: 80 },
  block: { ...column, padding: 24 },
  closed: { borderBottomWidth: 2, borderColor: colors.black[400] },
  details: { gap: 24 },
  band: { backgroundColor: colors.primary[600], justifyContent: 'center', minHeight: 40 },
  inBand: { ...column, paddingHorizontal: 24, paddingVertical: 12 },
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
