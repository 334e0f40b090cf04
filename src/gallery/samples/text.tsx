/*
 * Supplies states of the text components, as titled Previews by component name. The colours and
 * the list of text types come from the default dark theme and are read once on load, so the
 * samples do not follow a later change of theme. Some lists are written out, while those of MText
 * and MInfoTitle are mapped from data. Two Previews add surroundings that matter to the component:
 * one pushes a tooltip to the right edge, another wraps one in BrieflyOffline.
 */
import { View } from 'react-native';
import { defaultDarkTheme } from '@/foundation/config/theme';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { CountBadge } from '@/ui-kit/text/CountBadge/CountBadge';
import { FieldText } from '@/ui-kit/text/FieldText/FieldText';
import { IconWithText } from '@/ui-kit/text/IconWithText/IconWithText';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MAppVersion } from '@/ui-kit/text/MAppVersion/MAppVersion';
import { MExpandableDescription } from '@/ui-kit/text/MExpandableDescription/MExpandableDescription';
import { MField } from '@/ui-kit/text/MField/MField';
import { MFieldTitle } from '@/ui-kit/text/MFieldTitle/MFieldTitle';
import { MFieldValue } from '@/ui-kit/text/MFieldValue/MFieldValue';
import { MFormErrorMessage } from '@/ui-kit/text/MFormErrorMessage/MFormErrorMessage';
import { MHeading } from '@/ui-kit/text/MHeading/MHeading';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';
import { MInfoDescription } from '@/ui-kit/text/MInfoDescription/MInfoDescription';
import { MInfoTitle } from '@/ui-kit/text/MInfoTitle/MInfoTitle';
import { MLabelBlockOne } from '@/ui-kit/text/MLabelBlockOne/MLabelBlockOne';
import { MLabelBlockWIcon } from '@/ui-kit/text/MLabelBlockWIcon/MLabelBlockWIcon';
import { MLabelView } from '@/ui-kit/text/MLabelView/MLabelView';
import { MText } from '@/ui-kit/text/MText/MText';
import { createTextTypes, type MTextType } from '@/ui-kit/text/MText/textTypes';
import { MTooltipIcon } from '@/ui-kit/text/MTooltipIcon/MTooltipIcon';
import { MWarningMsgDisplay } from '@/ui-kit/text/MWarningMsgDisplay/MWarningMsgDisplay';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import type { Samples } from '../types';
import { BrieflyOffline } from './BrieflyOffline';

const { gray, primary } = defaultDarkTheme.colors;

/**
 * The MExpandableDescription samples cut this text up, so its start matters. slice(3, 70) drops
 * the three characters of the opening tag and keeps 67, up to "for an hour, ", which ends before
 * the bold tag. A tag placed earlier would show up in the short sample. The longer sample removes
 * the tags with a global pattern; without the g flag only the first would go.
 */
const longText =
  '<p>Slow down after work. We breathe, stretch and balance for an hour, with <b>mats and blocks</b> from the club. Beginners are welcome, and those who have been away for a while.</p>';

/**
 * Long enough to wrap on a phone, next to a sample of the same component with no text at all.
 */
const longNote =
  'Bring your own mat and a towel. The entrance from the yard is closed until Friday, so use the main door.';

/**
 * Taken from the keys that createTextTypes returns, so a new text type gets its sample with no
 * edit here. Object.keys is typed as string[], hence the cast, which the compiler does not check
 * against the real keys.
 */
const types = Object.keys(createTextTypes(defaultDarkTheme.fonts)) as MTextType[];

/**
 * Mixes a heading, bold and italic text, both kinds of list and a link. The second bullet is long,
 * to show how a wrapped line lies against its bullet. The line breaks between the blocks are part
 * of the string.
 */
const richText = `<h2>Booking rules</h2><p>Book up to <b>seven days</b> ahead, and <i>cancel</i> in time.</p>
<ul><li>Bring a towel</li><li>Come ten minutes before the class, so that the coach can set up your place</li></ul>
<ol><li>Warm up</li><li>Train</li></ol><p><a href="https://example.com">All rules</a></p>`;

/**
 * In MInfoTitle, "as const" keeps the icon names as literal types; without it they would widen to
 * string, which is looser than a fixed set of names. The icon name also serves as the sample's
 * title.
 */
export const samples: Samples = {
  CountBadge: [
    {
      title: 'at an icon',
      // The box is exactly as wide as the icon, 30, so the badge sits against the icon's edge and
      // not that of the page. The top margin leaves room above.
      Preview: () => (
        <View style={{ marginTop: 24, width: 30 }}>
          <Icon name="bell" size={30} color="white" />
          <CountBadge count={3} />
        </View>
      ),
    },
  ],
  FieldText: [
    { title: 'a line', Preview: () => <FieldText testIDPrefix="room" type="secondarySmRegular" text="Studio 2" /> },
  ],
  IconWithText: [
    { title: 'where a class is', Preview: () => <IconWithText icon="map-pin" text="Kobalune Södermalm" /> },
  ],
  LightText: [
    {
      title: 'as most of the app has it',
      Preview: () => <LightText type="secondaryBaseRegular" title="See you at yoga" />,
    },
  ],
  MAppVersion: [{ title: 'as installed', Preview: () => <MAppVersion /> }],
  MExpandableDescription: [
    { title: 'two lines', Preview: () => <MExpandableDescription description={longText.slice(3, 70)} /> },
    { title: 'more', Preview: () => <MExpandableDescription description={longText.replace(/<[^>]+>/g, '')} /> },
  ],
  MField: [{ title: 'plain', Preview: () => <MField title="Date" value="Monday, 12 October" /> }],
  MFieldTitle: [{ title: 'plain', Preview: () => <MFieldTitle text="Start time" /> }],
  MFieldValue: [
    { title: 'plain', Preview: () => <MFieldValue text="17:30" /> },
    { title: 'a long value', Preview: () => <MFieldValue text="Kobalune Södermalm, Medborgarplatsen 25" /> },
  ],
  MFormErrorMessage: [
    { title: 'no message given', Preview: () => <MFormErrorMessage isDisplay /> },
    {
      title: 'a long message',
      // Gives its own message, while the sample before sets only isDisplay and so shows what the
      // component does without one.
      Preview: () => (
        <MFormErrorMessage isDisplay message="There is no account with this e-mail address at this club." />
      ),
    },
  ],
  MHeading: [
    { title: 'a long title', Preview: () => <MHeading title="Yoga for beginners and those who come back to it" /> },
    { title: 'smaller', Preview: () => <MHeading title="Yoga på Söder" fontSize={32} lineHeight={35} /> },
  ],
  MHtmlRenderComponent: [
    { title: 'what clubs write', Preview: () => <MHtmlRenderComponent content={richText} /> },
    {
      title: 'what must not run',
      // The click handler and the script call alert with different numbers, so that an alert, if
      // one came up, would tell which of them had run.
      Preview: () => <MHtmlRenderComponent content={`<p onclick="alert(1)">Harmless</p><script>alert(2)</script>`} />,
    },
  ],
  MInfoDescription: [
    { title: 'a text', Preview: () => <MInfoDescription text={longNote} /> },
    { title: 'no text', Preview: () => <MInfoDescription /> },
  ],
  MInfoTitle: (
    [
      ['clock', 'Opening hours'],
      ['info', 'Information'],
      ['calendar', 'Booking rules'],
      ['no-booking', 'Booking cancellation'],
      ['sand-glass', 'Waiting list'],
      ['x-circle', 'Not showing up to a class you have booked'],
    ] as const
  ).map(([icon, title]) => ({ title: icon, Preview: () => <MInfoTitle iconName={icon} title={title} /> })),
  MLabelBlockOne: [
    {
      title: 'plain',
      Preview: () => (
        <MLabelBlockOne
          primaryLabel="Filter results"
          secondaryLabel="12 results found"
          primaryColor={gray[100]}
          secondaryColor={primary[100]}
        />
      ),
    },
  ],
  MLabelBlockWIcon: [
    {
      title: 'plain',
      Preview: () => <MLabelBlockWIcon icon="map-pin" primaryLabel="Choose facility" primaryColor={gray[100]} />,
    },
    {
      title: 'two lines',
      // Both labels are long and differ in shade, gray 100 against gray 400, which shows where one
      // ends when they wrap.
      Preview: () => (
        <MLabelBlockWIcon
          icon="shopping-bag"
          primaryLabel="Select a service from the whole list"
          primaryColor={gray[100]}
          secondaryLabel="Personal training, massage, nutrition and tests"
          secondaryColor={gray[400]}
        />
      ),
    },
  ],
  MLabelView: [{ title: 'plain', Preview: () => <MLabelView title="Clearing number" value="8327" /> }],
  MText: types.map((type) => ({
    title: type,
    // The type primarySuperXlBold gets a single letter in place of the phrase. Its ring still
    // shows whether the line leaves room above a capital.
    Preview: () => <MText type={type} color="#FFFFFF" title={type === 'primarySuperXlBold' ? 'Å' : 'Yoga på Söder'} />,
  })),
  MTooltipIcon: [
    {
      title: 'at the right edge',
      // Aligning to the end puts the icon at the right edge, where a tooltip 200 wide has no room
      // to open to the right.
      Preview: () => (
        <View style={{ alignItems: 'flex-end' }}>
          <MTooltipIcon
            icon="help-circle"
            iconSize={20}
            tooltipHeight={60}
            tooltipText="Ask your club for the code."
            tooltipWidth={200}
          />
        </View>
      ),
    },
    {
      title: 'gives way to the no-internet screen',
      // The two seconds are only words in the tooltip: no prop here sets a time, so the text must
      // be kept in step by hand with what really closes it.
      Preview: () => (
        <BrieflyOffline>
          <MTooltipIcon
            icon="info"
            tooltipHeight={60}
            tooltipText="This closes after two seconds."
            tooltipWidth={220}
          />
        </BrieflyOffline>
      ),
    },
  ],
  MWarningMsgDisplay: [
    {
      title: 'plain',
      // The side margins keep the warning off the edges, and both messages are long enough to
      // wrap.
      Preview: () => (
        <View style={{ marginHorizontal: 13 }}>
          <MWarningMsgDisplay
            message="You need to make a payment in our pay service to create or update a card consent."
            secondaryMessage="Note that the card you provide in the next step will be used for future payments."
          />
        </View>
      ),
    },
  ],
  SectionTitle: [{ title: 'above a part of a page', Preview: () => <SectionTitle title="Opening hours" /> }],
};
