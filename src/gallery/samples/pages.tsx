/*
 * Collects samples of whole pages and of the parts pages are built from, keyed by component name,
 * each with a title and a `Preview` function that returns the element. Two helpers build the
 * repeated shapes: one wraps a set of header props, the other puts a component in a frame of phone
 * height. Samples that need neither write their own `Preview`, often inside a view of fixed
 * height. Handlers do nothing, so pressing a button in a sample changes no state here.
 */
import type { ComponentProps, ComponentType } from 'react';
import { ScrollView, View } from 'react-native';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { BankPage } from '@/ui-kit/pages/BankPage/BankPage';
import { EdgeToEdgePage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { FacilityChoicePage } from '@/ui-kit/pages/FacilityChoicePage/FacilityChoicePage';
import { HeaderGradient } from '@/ui-kit/pages/HeaderGradient/HeaderGradient';
import { MAvatarCard } from '@/ui-kit/pages/MAvatarCard/MAvatarCard';
import { MBluetoothConnecting } from '@/ui-kit/pages/MBluetoothConnecting/MBluetoothConnecting';
import { MButtonContainer } from '@/ui-kit/pages/MButtonContainer/MButtonContainer';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { MStatusBar } from '@/ui-kit/pages/MStatusBar/MStatusBar';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { MHeaderImage } from '@/ui-kit/pictures/MHeaderImage/MHeaderImage';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { Samples } from '../types';
import { createSampleImage } from './createSampleImage';
import { SampleScreen } from './SampleScreen';

/**
 * One shared handler for the callbacks the samples have to pass; it takes no arguments and returns
 * undefined.
 */
const noop = () => undefined;

/**
 * Turns a title and a set of header props into one sample. The props are typed from `PageHeader`
 * itself, so a renamed or mistyped prop fails type checking here instead of being ignored in the
 * gallery.
 */
const headerSample = (title: string, props: ComponentProps<typeof PageHeader>) => ({
  title,
  // The negative margin lets the header reach 16 points past its parent's content box on the left
  // and the right, so it can span the full width where the parent has a padding of 16.
  Preview: () => (
    <View style={{ marginHorizontal: -16 }}>
      <PageHeader {...props} />
    </View>
  ),
});

/**
 * Made once, when the module loads, and used as the profile picture in the first `MAvatarCard`
 * sample.
 */
const { contentUrl } = createSampleImage(300, 300, 50, 50);

/** A sample of a whole page, as high as the screen of a small phone. */
const pageSample = (title: string, Content: ComponentType) => ({
  title,
  // The fixed height gives a page that fills its parent something definite to fill. `Content` is
  // rendered as a component, not called as a function, so it may use hooks. The arrow functions
  // passed in are created once at module load; a component created inside `Preview` would be a new
  // type on each render, and React would remount it and lose its state.
  Preview: () => (
    <View style={{ height: 568, marginHorizontal: -16 }}>
      <Content />
    </View>
  ),
});

/**
 * The keys are component names, and a component has one entry for each state worth seeing. The
 * `PageHeader` filter samples differ in the flags they pass: the filter in use sets
 * `getAllGroupActivitiesSuccess`, the counted one sets `displayFilterLoader` to false with a count
 * of 12, and the waiting one passes neither. `SampleScreen` is handed over as it is, since it
 * already is a component without required props. `BankPage` gets a `data:` URL, so its page comes
 * from the string itself and needs no server.
 */
export const samples: Samples = {
  EdgeToEdgePage: [
    pageSample('a picture above its content', () => (
      <EdgeToEdgePage footer={<MButton buttonType="large_contained" title="Book now" onPress={noop} />}>
        <MHeaderImage slogan="Yoga på Söder" image={createSampleImage(1080, 1080, 50, 30)} />
      </EdgeToEdgePage>
    )),
  ],
  FacilityChoicePage: [pageSample('of no category', () => <FacilityChoicePage onNext={noop} />)],
  HeaderGradient: [
    {
      title: 'behind a header',
      // The frame is 160 high and clips its content, so a gradient taller than that does not run
      // into the next sample.
      Preview: () => (
        <View style={{ height: 160, overflow: 'hidden' }}>
          <HeaderGradient />
        </View>
      ),
    },
  ],
  MAvatarCard: [
    {
      title: 'a member with a picture',
      // `percentage` is given as a fraction: 0.4 here, against 1 in the sample where everything is
      // answered.
      Preview: () => (
        <MAvatarCard
          profile={{
            firstName: 'Åsa',
            lastName: 'Lindqvist',
            customerNumber: '50001',
            profileImage: { imageUrl: contentUrl },
          }}
          showCustomerImage
          percentage={0.4}
        />
      ),
    },
    {
      title: 'a member without one',
      // Leaves out the picture as well as `showCustomerImage` and `percentage`, so this also shows
      // the card with its optional props at their defaults.
      Preview: () => <MAvatarCard profile={{ firstName: 'Bo', lastName: 'Buttons', customerNumber: '50002' }} />,
    },
    { title: 'a guest', Preview: () => <MAvatarCard isGuestMode /> },
    {
      title: 'everything answered',
      // The profile has a first name only, which also shows the card without a last name or a
      // customer number.
      Preview: () => <MAvatarCard profile={{ firstName: 'Bo' }} percentage={1} disableSettings disableContent />,
    },
  ],
  MBluetoothConnecting: [
    {
      title: 'on its page',
      // A fixed height of 300 stands in for the page around the component; the sample with the
      // location off uses the same height, so the two can be compared.
      Preview: () => (
        <View style={{ height: 300 }}>
          <MBluetoothConnecting />
        </View>
      ),
    },
    {
      title: 'with the phone’s location off',
      Preview: () => (
        <View style={{ height: 300 }}>
          <MBluetoothConnecting isLocationOff />
        </View>
      ),
    },
  ],
  MButtonContainer: [
    {
      title: 'over a page',
      // Here the margin is negative on all four sides, so the coloured area reaches 16 points past
      // the content box above and below, too. The colour makes visible where the container lies
      // over what is behind it, and `gap` keeps the two buttons 10 points apart.
      Preview: () => (
        <View style={{ backgroundColor: '#1AAE9F', height: 180, margin: -16 }}>
          <MButtonContainer containerStyle={{ gap: 10 }}>
            <MButton buttonType="large_contained" title="Book now" onPress={noop} />
            <MButton buttonType="large_outlined" title="Add to cart" onPress={noop} />
          </MButtonContainer>
        </View>
      ),
    },
  ],
  MFocusAwareStatusBar: [{ title: 'of the front screen, on phones only', Preview: () => <MFocusAwareStatusBar /> }],
  MListEmptyCard: [
    {
      title: 'loading',
      Preview: () => <MListEmptyCard iconName="loader" isRotating placeholderTitle="Loading classes" />,
    },
    {
      title: 'a day without classes',
      // The fullest form of the card: date, icon, both texts and a link. Its action is a separate
      // prop from the button's `onPressButton`, so the two can be wired independently.
      Preview: () => (
        <View style={{ height: 400 }}>
          <MListEmptyCard
            dateString="Monday, 12 October"
            iconName="calendar"
            placeholderTitle="No classes on this day"
            placeholderSubTitle="Try another day, or look at what your other facilities offer this week."
            linkButton="Show all facilities"
            linkButtonAction={noop}
          />
        </View>
      ),
    },
    {
      title: 'a failure',
      // Uses the button instead of the link, and sets `iconSize` to show an icon of another size
      // than the default.
      Preview: () => (
        <MListEmptyCard
          iconName="frown"
          iconSize={150}
          placeholderTitle="Something went wrong"
          placeholderSubTitle="Please try again later"
          isShowButton
          buttonLabel="Restart the app"
          onPressButton={noop}
        />
      ),
    },
    {
      title: 'the way on',
      // `isPrimaryButton` is added to `isShowButton` here, which is the difference in button style
      // to compare with the failure above.
      Preview: () => (
        <MListEmptyCard
          iconName="gift"
          placeholderTitle="No value cards yet"
          isShowButton
          isPrimaryButton
          buttonLabel="Explore"
        />
      ),
    },
  ],
  MStatusBar: [{ title: 'shows on phones only', Preview: () => <MStatusBar /> }],
  Page: [
    pageSample('a title, a list and a button: the whole of `SampleScreen.tsx`', SampleScreen),
    pageSample('while it loads', () => <Page title="Lockers" isLoading loadingText="Loading lockers" />),
    pageSample('a failure', () => (
      <Page title="Lockers">
        <LoadErrorCard onTryAgain={noop} />
      </Page>
    )),
  ],
  PageScrollView: [
    pageSample('fields, and the button that sends them', () => (
      <Page title="Your locker" footer={<MButton buttonType="large_contained" title="Save" onPress={noop} />}>
        <PageScrollView>
          <LightText type="secondaryBaseRegular" title="Name it, so that you find it again." />
          <MTextInput label="Name" />
        </PageScrollView>
      </Page>
    )),
  ],
  PageHeader: [
    headerSample('a title alone', { title: 'Value cards' }),
    headerSample('a way back, and a bold title', { title: 'Account', isTitleBold: true, isBackContain: true }),
    headerSample('a way out', { title: 'Cart', isCloseContain: true }),
    headerSample('a filter in use', {
      title: 'Classes',
      isFilterContain: true,
      isFiltered: true,
      getAllGroupActivitiesSuccess: true,
    }),
    headerSample('a counted filter, and a description', {
      title: 'Massage',
      isBackContain: true,
      isInfoIconContain: true,
      onClickTitle: noop,
      isFilterContain: true,
      isFiltered: true,
      filterItemCount: 12,
      displayFilterLoader: false,
    }),
    headerSample('a filter that waits for the classes', { title: 'Classes', isFilterContain: true }),
    headerSample('a filter to reset', { title: 'Filter', isCloseContain: true, isFilterResetContain: true }),
    headerSample('a link', { title: 'Question 1 of 4', customLink: 'Skip', customLinkPress: noop }),
    headerSample('a disabled link', { title: 'Question 1 of 4', customLink: 'Skip', customLinkDisabled: true }),
    headerSample('a long title', { title: 'Bevorzugte Einrichtungen', isBackContain: true }),
    headerSample('a long title over the whole width', {
      title: 'Terms of the monthly membership with a binding period of twelve months',
      titleFullWidth: true,
      isBackContain: true,
    }),
  ],
  BankPage: [
    pageSample('the page of a bank', () => (
      <BankPage url="data:text/html,<h1>The bank</h1>" onReturn={() => true} onPressBack={noop} />
    )),
  ],
  PullToRefresh: [
    {
      title: 'on a list',
      // The height of 160 bounds the scroll view. `refreshing` is fixed at false and the handler
      // does nothing, so a pull starts no loading and there is no state to reset.
      Preview: () => (
        <View style={{ height: 160 }}>
          <ScrollView refreshControl={<PullToRefresh refreshing={false} onRefresh={noop} />}>
            <LightText type="secondaryBaseRegular" title="Pull me" />
          </ScrollView>
        </View>
      ),
    },
  ],
};
