/*
 * Fills the gallery's table for cards: class and event details, shop and cart items, explore
 * cards, instructors and value cards. Records and texts used by several entries are built once
 * when the module loads and then shared, so an entry that needs a variation copies the record
 * instead of changing it. Handlers lead to one function that does nothing, which means a press
 * leaves the picture as it is. The entries' Preview functions build the elements when they run.
 */
import { Asset } from 'expo-asset';
import { View } from 'react-native';
import type { ImageAsset, WebCategory } from '@/foundation/models/records';
import { CardImage } from '@/ui-kit/cards/CardImage/CardImage';
import { FlameIcon } from '@/ui-kit/cards/MAvailability/FlameIcon';
import { MAvailability } from '@/ui-kit/cards/MAvailability/MAvailability';
import { MBlockInfo } from '@/ui-kit/cards/MBlockInfo/MBlockInfo';
import { MCardDescription } from '@/ui-kit/cards/MCardDescription/MCardDescription';
import { MCardTitle } from '@/ui-kit/cards/MCardTitle/MCardTitle';
import { MCartItem } from '@/ui-kit/cards/MCartItem/MCartItem';
import { MClassExternalMessage } from '@/ui-kit/cards/MClassExternalMessage/MClassExternalMessage';
import { MEventBasicInformation } from '@/ui-kit/cards/MEventBasicInformation/MEventBasicInformation';
import { MExploreCard } from '@/ui-kit/cards/MExploreCard/MExploreCard';
import { MFeaturedWebCategory } from '@/ui-kit/cards/MFeaturedWebCategory/MFeaturedWebCategory';
import { MGenericReceiptNote } from '@/ui-kit/cards/MGenericReceiptNote/MGenericReceiptNote';
import { MGroupTrainingInfoPolicies } from '@/ui-kit/cards/MGroupTrainingInfoPolicies/MGroupTrainingInfoPolicies';
import { MGroupTrainingLocation } from '@/ui-kit/cards/MGroupTrainingLocation/MGroupTrainingLocation';
import { MInstructor } from '@/ui-kit/cards/MInstructor/MInstructor';
import { MServiceDuration } from '@/ui-kit/cards/MServiceDuration/MServiceDuration';
import { MValueCardBanner } from '@/ui-kit/cards/MValueCardBanner/MValueCardBanner';
import { MValueCardText } from '@/ui-kit/cards/MValueCardText/MValueCardText';
import { PictureCard } from '@/ui-kit/cards/PictureCard/PictureCard';
import { SERVICE_HEADER_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { Samples } from '../types';

/**
 * Wraps an image bundled with the app in the shape of a picture record. The path has to stay a
 * literal, since the bundler resolves require while building, and the uri is read once at module
 * load because contentUrl holds an address rather than a module.
 */
const picture: ImageAsset = {
  type: 'MAIN',
  imageWidth: 1170,
  imageHeight: 984,
  contentUrl: Asset.fromModule(require('@/assets/images/placeholders/service_image.png')).uri,
  focalPointX: 50,
  focalPointY: 50,
};

/**
 * Carries paragraph and bold tags on purpose of the samples that use it as a description or
 * subtitle: they show what a component makes of markup as well as of length.
 */
const longText =
  '<p>Slow down after work. We breathe, stretch and balance for an hour, with <b>mats and blocks</b> from the club. Beginners are welcome, and those who have been away for a while.</p>';

/**
 * The name has a space at both ends, so the sample also shows how surrounding blanks are treated.
 * Fields without a value are given as null.
 */
const category: WebCategory = {
  id: 1,
  name: ' Yoga on Söder ',
  type: 'CATEGORY',
  productType: 'GROUP_ACTIVITY',
  description: longText,
  sortOrder: 1,
  highlight: true,
  includeInShortcuts: false,
  assets: [picture],
  businessUnit: null,
  company: null,
};

const noop = () => undefined;

/**
 * The order matters, because the MInstructor samples take the first few. Only the first has a
 * picture; the others cover a name starting with a small letter, an empty name, a long hyphenated
 * name and a single word. The ids differ, so they can tell the people apart.
 */
const instructors = [
  { id: 1, name: 'Anna Lindqvist', assets: [picture] },
  { id: 2, name: 'björn Åkesson' },
  { id: 3, name: '' },
  { id: 4, name: 'Maximiliane Oberhuber-Schwarzenbach' },
  { id: 5, name: 'Eskil' },
];

/**
 * Common part of the three cart item samples, spread into each of them. The description mixes a
 * line break with paragraphs, and the price is finished text, so no formatting of numbers is shown
 * by these samples.
 */
const card = {
  title: 'Presentkort för hela familjen',
  description: '<p>Pays for classes,<br>massage and whatever the reception sells.</p><p>Valid for a year.</p>',
  price: '1 299.5 kr',
};

/**
 * Long enough to need several lines on a narrow screen, which is what the two samples of the
 * message compare.
 */
const longNote =
  'Bring your own mat and a towel. The entrance from the yard is closed until Friday, so use the main door.';

export const samples: Samples = {
  CardImage: [
    {
      title: 'of a class',
      Preview: () => <CardImage imagePlaceHolder={SERVICE_HEADER_PLACEHOLDER} cardHeight={120} startTime="17:30" />,
    },
  ],
  FlameIcon: [{ title: 'large', Preview: () => <FlameIcon width={56} height={68} /> }],
  MAvailability: [
    { title: 'places', Preview: () => <MAvailability count={5} totalBookable={20} /> },
    { title: 'many places', Preview: () => <MAvailability count={120} totalBookable={150} /> },
    {
      title: 'the own place in the queue',
      // The position belongs to the person's own booking, whereas the next entry passes the number
      // of people waiting and no position.
      Preview: () => <MAvailability isWaitingListBooking waitingListPosition={3} />,
    },
    { title: 'the queue', Preview: () => <MAvailability onlyQueueAvailable waitingListPopulation={4} /> },
    {
      title: 'dropping in',
      Preview: () => (
        <MAvailability isDropInOnly dropingSpots={2} fullyBookedMessage="groupActivityDetailsPage:slotsDropIn" />
      ),
    },
    { title: 'no places, lower, without the flame', Preview: () => <MAvailability height={28} showIcon={false} /> },
  ],
  MBlockInfo: [
    {
      title: 'two side by side',
      // The values are text, which keeps the leading zero of "08"; as a number it would become 8.
      // The row lays the two blocks next to each other and reaches 16 units past the parent's
      // content on both sides.
      Preview: () => (
        <View style={{ flexDirection: 'row', marginHorizontal: -16 }}>
          <MBlockInfo label="This Week" value="08" />
          <MBlockInfo label="Dieses Jahr" value="1204" />
        </View>
      ),
    },
  ],
  MCardDescription: [
    {
      title: 'a long one',
      Preview: () => (
        <MCardDescription
          color="#FFFFFF"
          text="Train with a coach who knows your goals. You meet once a week, plan the next days together and talk about what went well. Ten meetings, to be used within a year, at any of our clubs."
        />
      ),
    },
  ],
  MCardTitle: [
    {
      title: 'a long one',
      Preview: () => <MCardTitle color="#FFFFFF" text="Personal training with Åsa Lindqvist on Mondays" />,
    },
  ],
  MCartItem: [
    {
      title: 'in the cart',
      // Cart form of the item: screen is set to "cart", and the ids, quantity, period and remove
      // handler are added to the shared card. The wrapper leaves 15 units free above it.
      Preview: () => (
        <View style={{ paddingTop: 15 }}>
          <MCartItem
            {...card}
            screen="cart"
            selected
            id={1}
            orderId={2}
            period="per pc"
            quantity="3"
            removeCartItemFromOrder={noop}
          />
        </View>
      ),
    },
    {
      title: 'in the shop',
      // Shop form of the same card: no screen, ids or quantity, but a banner with its own colour
      // and handlers for reading more and selecting.
      Preview: () => (
        <MCartItem
          {...card}
          selected={false}
          bannerText="Best deal"
          bannerBackgroundColor="#C2185B"
          onPressReadMore={noop}
          onPressSelect={noop}
        />
      ),
    },
    {
      title: 'with an amount to choose',
      // Differs from the shop entry in allowOptionalAmount and in having no banner, so a change in
      // the picture comes from those props.
      Preview: () => (
        <MCartItem {...card} selected={false} allowOptionalAmount onPressReadMore={noop} onPressSelect={noop} />
      ),
    },
  ],
  MClassExternalMessage: [
    { title: 'one line', Preview: () => <MClassExternalMessage message={longNote} /> },
    { title: 'all lines', Preview: () => <MClassExternalMessage message={longNote} numberOfLines={0} /> },
  ],
  MEventBasicInformation: [
    {
      title: 'with free places',
      Preview: () => (
        <MEventBasicInformation
          startDate="12 Oct 2026 08:00 – 14 Oct 2026 16:00"
          availableSlots="4 of 20"
          facility="Kobalune Södermalm"
          showAvailableEventSlots
        />
      ),
    },
    {
      title: 'without',
      Preview: () => <MEventBasicInformation startDate="12 Oct 2026 08:00" facility="Kobalune Södermalm" />,
    },
  ],
  MExploreCard: [
    { title: 'a category', Preview: () => <MExploreCard image={picture} title="Yoga on Söder" subTitle={longText} /> },
    {
      title: 'with its level',
      Preview: () => (
        <MExploreCard
          image={picture}
          title="Gruppträning för hela familjen"
          categoryLevel="Kobalune Södermalm"
          subTitle={longText}
        />
      ),
    },
    {
      title: 'information, without a picture',
      // Passes no image, and the information flag marks it as something other than a category.
      Preview: () => <MExploreCard information title="Opening hours" subTitle="New hours from Monday" />,
    },
  ],
  MFeaturedWebCategory: [
    {
      title: 'a category',
      Preview: () => <MFeaturedWebCategory index={0} item={category} handlePressWebCategory={noop} />,
    },
    {
      title: 'information, with its level',
      // Copies the shared category and overrides two fields. Later keys win in a spread, so
      // productType becomes null and assets empty here, while the entry above still sees the
      // original with its picture.
      Preview: () => (
        <MFeaturedWebCategory
          index={1}
          item={{ ...category, productType: null, assets: [] }}
          information
          categoryLevel="Kobalune Södermalm"
          handlePressWebCategory={noop}
        />
      ),
    },
  ],
  MGenericReceiptNote: [
    { title: 'a title only', Preview: () => <MGenericReceiptNote title="Your agreement is signed" /> },
    {
      title: 'all parts',
      // Fills every part that the entry above leaves out: description, link text and the link's
      // handler.
      Preview: () => (
        <MGenericReceiptNote
          title="Approve and sign your agreements before your first visit"
          description="Your bank asks you to approve the monthly payments. It takes about a minute."
          linkButtonText="Click here to continue"
          onPressLinkButton={noop}
        />
      ),
    },
  ],
  MGroupTrainingInfoPolicies: [{ title: 'plain', Preview: () => <MGroupTrainingInfoPolicies onPress={noop} /> }],
  MGroupTrainingLocation: [
    {
      title: 'facility and room',
      Preview: () => <MGroupTrainingLocation facilityName="Kobalune Södermalm" roomName="Studio 2, second floor" />,
    },
    {
      title: 'facility only',
      Preview: () => (
        <MGroupTrainingLocation facilityName="Kobalune Södermalm, Medborgarplatsen 25" showRoomName={false} />
      ),
    },
  ],
  MInstructor: [1, 2, 3, 5].map((count) => ({
    title: `${count} of them`,
    // slice takes from the start of the list: 1 gives only the person with a picture, 3 ends with
    // the empty name, and 5 gives the whole list. A count above 5 would still yield five people
    // under a title promising more.
    Preview: () => <MInstructor name="Anna" avatarSize={62} instructors={instructors.slice(0, count)} />,
  })),
  MServiceDuration: [{ title: 'plain', Preview: () => <MServiceDuration title="45 min" /> }],
  MValueCardBanner: [
    {
      title: 'on the page of one product',
      // The wrapper reserves a height of 60 for the banner, which is shown here without the card
      // it would go with.
      Preview: () => (
        <View style={{ height: 60 }}>
          <MValueCardBanner bannerText="Best deal" bannerBackgroundColor="#C2185B" type="detail" />
        </View>
      ),
    },
  ],
  MValueCardText: [
    {
      title: 'with a long description',
      // The description is markup in two paragraphs, and allowOptionalAmount is set without any
      // handler for the amount.
      Preview: () => (
        <MValueCardText
          title="Gift card for the whole family"
          description="<p>Pays for classes, massage and whatever the reception sells.</p><p>Valid for a year.</p>"
          allowOptionalAmount
        />
      ),
    },
  ],
  PictureCard: [
    {
      title: 'a name, a price, and what there is to know',
      // Fills the card's three places: texts and end take elements as props, and the validity line
      // goes in as children.
      Preview: () => (
        <PictureCard
          texts={<LightText type="secondaryBaseBold" title="Ten classes" />}
          end={<LightText type="secondaryBaseBold" title="1 290 kr" />}
        >
          <LightText type="secondary2XsRegular" title="Valid until 1 March 2028" />
        </PictureCard>
      ),
    },
  ],
};
