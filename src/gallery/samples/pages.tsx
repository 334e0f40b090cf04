import type { ComponentProps, ComponentType } from 'react';
import { ScrollView, View } from 'react-native';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { PaymentPage } from '@/ui-kit/pages/BankPage/BankPage';
import { CoverPage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { FacilityChoicePage } from '@/ui-kit/pages/FacilityChoicePage/FacilityChoicePage';
import { HeadShade } from '@/ui-kit/pages/HeaderGradient/HeaderGradient';
import { MAvatarCard } from '@/ui-kit/pages/MAvatarCard/MAvatarCard';
import { MBluetoothConnecting } from '@/ui-kit/pages/MBluetoothConnecting/MBluetoothConnecting';
import { MButtonContainer } from '@/ui-kit/pages/MButtonContainer/MButtonContainer';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { MStatusBar } from '@/ui-kit/pages/MStatusBar/MStatusBar';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { MHeaderImage } from '@/ui-kit/pictures/MHeaderImage/MHeaderImage';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { Samples } from '../types';
import { drawPicture } from './createSampleImage';
import { SampleScreen } from './SampleScreen';

const press = () => undefined;

const header = (title: string, props: ComponentProps<typeof PageHeader>) => ({
  title,
  Draw: () => (
    <View style={{ marginHorizontal: -16 }}>
      <PageHeader {...props} />
    </View>
  ),
});

const { contentUrl } = drawPicture(300, 300, 50, 50);

/** Drawn as high as a small phone. */
const page = (title: string, Content: ComponentType) => ({
  title,
  Draw: () => (
    <View style={{ height: 568, marginHorizontal: -16 }}>
      <Content />
    </View>
  ),
});

export const samples: Samples = {
  CoverPage: [
    page('a picture above its content', () => (
      <CoverPage footer={<MButton buttonType="large_contained" title="Book now" onPress={press} />}>
        <MHeaderImage slogan="Yoga på Söder" image={drawPicture(1080, 1080, 50, 30)} />
      </CoverPage>
    )),
  ],
  FacilityChoicePage: [page('of no category', () => <FacilityChoicePage onNext={press} />)],
  HeadShade: [
    {
      title: 'behind a head',
      Draw: () => (
        <View style={{ height: 160, overflow: 'hidden' }}>
          <HeadShade />
        </View>
      ),
    },
  ],
  MAvatarCard: [
    {
      title: 'a member with a picture',
      Draw: () => (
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
      Draw: () => <MAvatarCard profile={{ firstName: 'Bo', lastName: 'Buttons', customerNumber: '50002' }} />,
    },
    { title: 'a guest', Draw: () => <MAvatarCard isGuestMode /> },
    {
      title: 'everything answered',
      Draw: () => <MAvatarCard profile={{ firstName: 'Bo' }} percentage={1} disableSettings disableContent />,
    },
  ],
  MBluetoothConnecting: [
    {
      title: 'on its page',
      Draw: () => (
        <View style={{ height: 300 }}>
          <MBluetoothConnecting />
        </View>
      ),
    },
    {
      title: 'with the phone’s location off',
      Draw: () => (
        <View style={{ height: 300 }}>
          <MBluetoothConnecting isLocationOff />
        </View>
      ),
    },
  ],
  MButtonContainer: [
    {
      title: 'over a page',
      Draw: () => (
        <View style={{ backgroundColor: '#1AAE9F', height: 180, margin: -16 }}>
          <MButtonContainer containerStyle={{ gap: 10 }}>
            <MButton buttonType="large_contained" title="Book now" onPress={press} />
            <MButton buttonType="large_outlined" title="Add to cart" onPress={press} />
          </MButtonContainer>
        </View>
      ),
    },
  ],
  MFocusAwareStatusBar: [{ title: 'of the front screen, on phones only', Draw: () => <MFocusAwareStatusBar /> }],
  MListEmptyCard: [
    {
      title: 'loading',
      Draw: () => <MListEmptyCard iconName="loader" isRotating placeholderTitle="Loading classes" />,
    },
    {
      title: 'a day without classes',
      Draw: () => (
        <View style={{ height: 400 }}>
          <MListEmptyCard
            dateString="Monday, 12 October"
            iconName="calendar"
            placeholderTitle="No classes on this day"
            placeholderSubTitle="Try another day, or look at what your other facilities offer this week."
            linkButton="Show all facilities"
            linkButtonAction={press}
          />
        </View>
      ),
    },
    {
      title: 'a failure',
      Draw: () => (
        <MListEmptyCard
          iconName="frown"
          iconSize={150}
          placeholderTitle="Something went wrong"
          placeholderSubTitle="Please try again later"
          isShowButton
          buttonLabel="Restart the app"
          onPressButton={press}
        />
      ),
    },
    {
      title: 'the way on',
      Draw: () => (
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
  MStatusBar: [{ title: 'shows on phones only', Draw: () => <MStatusBar /> }],
  Page: [
    page('a title, a list and a button: the whole of `SampleScreen.tsx`', SampleScreen),
    page('while it loads', () => <Page title="Lockers" isLoading loadingText="Loading lockers" />),
    page('a failure', () => (
      <Page title="Lockers">
        <FailedCard onTryAgain={press} />
      </Page>
    )),
  ],
  PageForm: [
    page('fields, and the button that sends them', () => (
      <Page title="Your locker" footer={<MButton buttonType="large_contained" title="Save" onPress={press} />}>
        <PageForm>
          <LightText type="secondaryBaseRegular" title="Name it, so that you find it again." />
          <MTextInput label="Name" />
        </PageForm>
      </Page>
    )),
  ],
  PageHeader: [
    header('a title alone', { title: 'Value cards' }),
    header('a way back, and a bold title', { title: 'Account', isTitleBold: true, isBackContain: true }),
    header('a way out', { title: 'Cart', isCloseContain: true }),
    header('a filter in use', {
      title: 'Classes',
      isFilterContain: true,
      isFiltered: true,
      getAllGroupActivitiesSuccess: true,
    }),
    header('a counted filter, and a description', {
      title: 'Massage',
      isBackContain: true,
      isInfoIconContain: true,
      onClickTitle: press,
      isFilterContain: true,
      isFiltered: true,
      filterItemCount: 12,
      displayFilterLoader: false,
    }),
    header('a filter that waits for the classes', { title: 'Classes', isFilterContain: true }),
    header('a filter to reset', { title: 'Filter', isCloseContain: true, isFilterResetContain: true }),
    header('a link', { title: 'Question 1 of 4', customLink: 'Skip', customLinkPress: press }),
    header('a disabled link', { title: 'Question 1 of 4', customLink: 'Skip', customLinkDisabled: true }),
    header('a long title', { title: 'Bevorzugte Einrichtungen', isBackContain: true }),
    header('a long title over the whole width', {
      title: 'Terms of the monthly membership with a binding period of twelve months',
      titleFullWidth: true,
      isBackContain: true,
    }),
  ],
  PaymentPage: [
    page('the page of a bank', () => (
      <PaymentPage url="data:text/html,<h1>The bank</h1>" onReturn={() => true} onPressBack={press} />
    )),
  ],
  PullToRefresh: [
    {
      title: 'on a list',
      Draw: () => (
        <View style={{ height: 160 }}>
          <ScrollView refreshControl={<PullToRefresh refreshing={false} onRefresh={press} />}>
            <LightText type="secondaryBaseRegular" title="Pull me" />
          </ScrollView>
        </View>
      ),
    },
  ],
};
