/*
 * Lays out the page for a service at a certain time, from the header image down to the link to the
 * booking information. It loads nothing itself: the callers pass the data, and also the parts that
 * differ between a bookable time and a booking, as `choices`, `consent`, `footer` and `children`.
 * Optional parts disappear when their value is missing, so the page can be shown before the
 * product has loaded.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GROUP_ACTIVITY_CENTERED_IMG_WIDTH, HEADER_IMG_HEIGHT_PERCENT } from '@/foundation/config/constants';
import { extractServiceImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import type { Money, Period, ServiceProduct } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import { MPageNavigatorItem } from '@/ui-kit/buttons/MPageNavigatorItem/MPageNavigatorItem';
import { MGroupTrainingLocation } from '@/ui-kit/cards/MGroupTrainingLocation/MGroupTrainingLocation';
import { MServiceDateTime } from '@/ui-kit/dates/MServiceDateTime/MServiceDateTime';
import { useDateTimeTexts } from '@/ui-kit/dates/MServiceDateTime/useDateTimeTexts';
import { EdgeToEdgePage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { MConfirmTotal } from '@/ui-kit/receipts/MConfirmTotal/MConfirmTotal';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { getTestID } from '@/ui-kit/util/a11y';
import { getImageHeight } from '@/ui-kit/util/imageSize';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { MServiceDetailHeader } from '../../components/MServiceDetailHeader/MServiceDetailHeader';

type Props = {
  name: string;
  /**
   * Left out for a service that is already booked.
   */
  placesLeft?: number;
  duration: Period;
  facilityName: string;
  /**
   * Without it, a press on the booking information does nothing.
   */
  facilityId?: number;
  /** Null until the service has loaded, or if it can't be loaded. */
  product: ServiceProduct | null;
  /**
   * Adds an error card with a retry to the page. The name, time and facility stay visible, because
   * they don't depend on the loaded product.
   */
  hasFailed: boolean;
  onTryAgain: () => void;
  price?: Money;
  /**
   * Keeps the price row on the page while there is no price yet.
   */
  isPriceLoading?: boolean;
  /** The fields in which the member selects a coach or court and the quantity. */
  choices?: ReactNode;
  /**
   * Shown below the description, so the member comes past the service text before the consent.
   */
  consent?: ReactNode;
  footer?: ReactNode;
  /** The dialogs of the page. */
  children?: ReactNode;
};

/**
 * Built once at module level, as it depends only on a constant, and shared by all renders.
 */
const RENDITION = ImageSelectionOptionsFactory.byWidth(GROUP_ACTIVITY_CENTERED_IMG_WIDTH);
const HEADER_HEIGHT = getImageHeight(HEADER_IMG_HEIGHT_PERCENT, 328);

/** The page layout shared by bookable services and by those that the member has booked. */
export function ServiceTimePage({
  name,
  placesLeft,
  duration,
  facilityName,
  facilityId,
  product,
  hasFailed,
  onTryAgain,
  price,
  isPriceLoading,
  choices,
  consent,
  footer,
  children,
}: Props) {
  const { t } = useTranslation();
  const { goBack, navigate } = useAppNavigation();
  const { getFormattedPrice } = useCurrencyFormatter();
  // The result is spread into `MServiceDateTime`, so the keys that this hook returns must match
  // the props of that component.
  const texts = useDateTimeTexts(duration);
  // The price row has three cases. With a price, it shows the formatted amount. With no price but
  // `isPriceLoading` set, it shows an empty total in the loading state. With neither, the row is
  // left out, as happens when several places are selected and no price is known for that quantity.
  // The dialogs in `children` come after the padded content view, so its gap and padding don't
  // apply to them.
  return (
    <EdgeToEdgePage footer={footer} testID={getTestID('service_details_scroll_view')}>
      <MBackButton onPress={goBack} />
      <MServiceDetailHeader
        title={name}
        sessions={placesLeft}
        imageAsset={extractServiceImage(product, RENDITION)}
        height={HEADER_HEIGHT}
      />
      <View style={styles.content}>
        <MServiceDateTime {...texts} />
        <MGroupTrainingLocation
          facilityName={facilityName}
          showRoomName={false}
          facilityTestID={getTestID('service_facility')}
        />
        {choices}
        {price || isPriceLoading ? (
          <MConfirmTotal
            label={t('common:price')}
            total={price ? getFormattedPrice(price) : ''}
            loading={isPriceLoading}
          />
        ) : null}
        {hasFailed ? <LoadErrorCard onTryAgain={onTryAgain} /> : null}
        {product?.description ? (
          <View style={styles.section} testID={getTestID('service_description_wrapper')}>
            <SectionTitle title={t('services:aboutTheService')} />
            <MHtmlRenderComponent content={product.description} />
          </View>
        ) : null}
        {consent}
        <MPageNavigatorItem
          hasTopBorder
          title={t('services:bookingInformation')}
          onPress={() => facilityId && navigate('InfoDetail', { businessUnitId: facilityId })}
        />
      </View>
      {children}
    </EdgeToEdgePage>
  );
}

const styles = StyleSheet.create({ content: { ...readableWidth, gap: 24, padding: 24 }, section: { gap: 16 } });
