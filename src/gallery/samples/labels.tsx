/*
 * Shows small text components, notes and information blocks with short, long and absent content,
 * and a blur laid over text. The samples hold no state: each one renders fixed props, and the
 * callbacks do nothing. Texts of different lengths make wrapping and cutting off visible.
 */
import { View } from 'react-native';
import { MBlockInfo } from '@/ui-kit/cards/MBlockInfo/MBlockInfo';
import { MClassExternalMessage } from '@/ui-kit/cards/MClassExternalMessage/MClassExternalMessage';
import { MGenericReceiptNote } from '@/ui-kit/cards/MGenericReceiptNote/MGenericReceiptNote';
import { MGroupTrainingInfoPolicies } from '@/ui-kit/cards/MGroupTrainingInfoPolicies/MGroupTrainingInfoPolicies';
import { MServiceDuration } from '@/ui-kit/cards/MServiceDuration/MServiceDuration';
import { MBlurView } from '@/ui-kit/dialogs/MBlurView/MBlurView';
import { MFieldTitle } from '@/ui-kit/text/MFieldTitle/MFieldTitle';
import { MFieldValue } from '@/ui-kit/text/MFieldValue/MFieldValue';
import { MFormErrorMessage } from '@/ui-kit/text/MFormErrorMessage/MFormErrorMessage';
import { MHeading } from '@/ui-kit/text/MHeading/MHeading';
import { MInfoDescription } from '@/ui-kit/text/MInfoDescription/MInfoDescription';
import { MLabelView } from '@/ui-kit/text/MLabelView/MLabelView';
import { MText } from '@/ui-kit/text/MText/MText';
import type { Samples } from '../types';

/**
 * Keeps the link and the policies pressable without any effect.
 */
const press = () => undefined;
/**
 * Shared by three samples, so it has to stay longer than one line for the 'one line' and 'all
 * lines' samples to differ.
 */
const longNote =
  'Bring your own mat and a towel. The entrance from the yard is closed until Friday, so use the main door.';

/**
 * Where a prop is left out, the sample shows the component's own default, as with the heading
 * without `fontSize`. `numberOfLines={0}` follows the React Native convention in which zero means
 * no limit.
 */
export const samples: Samples = {
  MFieldTitle: [{ title: 'plain', Draw: () => <MFieldTitle text="Start time" /> }],
  MFieldValue: [
    { title: 'plain', Draw: () => <MFieldValue text="17:30" /> },
    { title: 'a long value', Draw: () => <MFieldValue text="Kobalune Södermalm, Medborgarplatsen 25" /> },
  ],
  MLabelView: [{ title: 'plain', Draw: () => <MLabelView title="Clearing number" value="8327" /> }],
  MHeading: [
    { title: 'a long title', Draw: () => <MHeading title="Yoga for beginners and those who come back to it" /> },
    { title: 'smaller', Draw: () => <MHeading title="Yoga på Söder" fontSize={32} lineHeight={35} /> },
  ],
  MClassExternalMessage: [
    { title: 'one line', Draw: () => <MClassExternalMessage message={longNote} /> },
    { title: 'all lines', Draw: () => <MClassExternalMessage message={longNote} numberOfLines={0} /> },
  ],
  MServiceDuration: [{ title: 'plain', Draw: () => <MServiceDuration title="45 min" /> }],
  MInfoDescription: [
    { title: 'a text', Draw: () => <MInfoDescription text={longNote} /> },
    { title: 'no text', Draw: () => <MInfoDescription /> },
  ],
  MBlockInfo: [
    {
      title: 'two side by side',
      // The values are strings, so '08' keeps its leading zero. The negative margin gives the pair
      // 32 more in width, 16 on each side.
      Draw: () => (
        <View style={{ flexDirection: 'row', marginHorizontal: -16 }}>
          <MBlockInfo label="This Week" value="08" />
          <MBlockInfo label="Dieses Jahr" value="1204" />
        </View>
      ),
    },
  ],
  MFormErrorMessage: [
    { title: 'no message given', Draw: () => <MFormErrorMessage isDisplay /> },
    {
      title: 'a long message',
      // `isDisplay` is set here as in the sample before, so the two differ only in whether a
      // message is given.
      Draw: () => <MFormErrorMessage isDisplay message="There is no account with this e-mail address at this club." />,
    },
  ],
  MGenericReceiptNote: [
    { title: 'a title only', Draw: () => <MGenericReceiptNote title="Your agreement is signed" /> },
    {
      title: 'all parts',
      // Fills the description and the link as well as the title, in contrast to the sample with a
      // title only. The link text and its handler are given together.
      Draw: () => (
        <MGenericReceiptNote
          title="Approve and sign your agreements before your first visit"
          description="Your bank asks you to approve the monthly payments. It takes about a minute."
          linkButtonText="Click here to continue"
          onPressLinkButton={press}
        />
      ),
    },
  ],
  MGroupTrainingInfoPolicies: [{ title: 'plain', Draw: () => <MGroupTrainingInfoPolicies onPress={press} /> }],
  MBlurView: [
    {
      title: 'as behind dialogs, and as behind sheets',
      // The empty object shows the blur with its defaults, next to one with explicit strength and
      // opacity. The serialised props serve as keys, so the two sets must stay different.
      // `MBlurView` comes after the text because later siblings are painted on top; placed first,
      // it would lie beneath the words it is meant to blur.
      Draw: () => (
        <View style={{ flexDirection: 'row', gap: 8 }}>
          {[{}, { blurAmount: 10, opacity: 1 }].map((props) => (
            <View key={JSON.stringify(props)} style={{ flex: 1, height: 80, justifyContent: 'center' }}>
              <MText type="primaryLgBold" color="#1AAE9F" title="Yoga på Söder" />
              <MBlurView {...props} />
            </View>
          ))}
        </View>
      ),
    },
  ],
};
