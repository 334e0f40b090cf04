/*
 * Supplies gallery previews for the choice components: the exported map goes from a component's
 * name to its samples, a title plus a Preview component. Many of these components are controlled,
 * taking their value and a change callback as props, so the Stateful wrappers hold that value in
 * useState and pass it back down. Wrappers read their initial props at mount only, and their state
 * is lost on unmount. Fixtures are built once when the module loads and shared between samples, so
 * changes go into new arrays or objects and never into the fixtures.
 */
import type { ComponentProps } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import { OrderPaymentImmediacy, PaymentAlternative } from '@/foundation/config/enums';
import { defaultDarkTheme } from '@/foundation/config/theme';
import type { BusinessUnit, PaymentMethodType } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { AnswerRow } from '@/ui-kit/choices/Choice/AnswerRow';
import { Choice } from '@/ui-kit/choices/Choice/Choice';
import type { DrawerOption } from '@/ui-kit/choices/MBottomDrawer/MBottomDrawer';
import { MBottomDrawer } from '@/ui-kit/choices/MBottomDrawer/MBottomDrawer';
import { MCheckbox } from '@/ui-kit/choices/MCheckbox/MCheckbox';
import { MCloseEndedInput } from '@/ui-kit/choices/MCloseEndedInput/MCloseEndedInput';
import { MDropdown } from '@/ui-kit/choices/MDropdown/MDropdown';
import { MFacilityFilter } from '@/ui-kit/choices/MFacilityFilter/MFacilityFilter';
import { MFilterCategory } from '@/ui-kit/choices/MFilterCategory/MFilterCategory';
import { MFilterOption } from '@/ui-kit/choices/MFilterOption/MFilterOption';
import { MListInput } from '@/ui-kit/choices/MListInput/MListInput';
import { MMultiSelectInput } from '@/ui-kit/choices/MMultiSelectInput/MMultiSelectInput';
import { MPreferredFacilityItem } from '@/ui-kit/choices/MPreferredFacilityItem/MPreferredFacilityItem';
import { MRadioButtonCard } from '@/ui-kit/choices/MRadioButtonCard/MRadioButtonCard';
import type { RadioOption } from '@/ui-kit/choices/MRadioButtonGroup/MRadioButtonGroup';
import { MRadioButtonGroup } from '@/ui-kit/choices/MRadioButtonGroup/MRadioButtonGroup';
import { MSelectPaymentMethod } from '@/ui-kit/choices/MSelectPaymentMethod/MSelectPaymentMethod';
import { StandaloneTickBox } from '@/ui-kit/choices/TickBox/StandaloneTickBox';
import { TickBox } from '@/ui-kit/choices/TickBox/TickBox';
import type { FacilityChoice } from '@/ui-kit/rules/facilities';
import { createCompareStrings, getRegionNames } from '@/ui-kit/rules/facilities';
import { MText } from '@/ui-kit/text/MText/MText';
import type { Samples } from '../types';
import { createSampleImage } from './createSampleImage';
import { OpenedByButton } from './OpenedByButton';

/**
 * Takes checked as the starting value only; after mount the state decides. The remaining props are
 * spread last, so a caller's title replaces the default one, and a caller's onChange would replace
 * the toggle and freeze the box.
 */
function StatefulCheckbox({ checked: isInitiallyChecked, ...otherProps }: ComponentProps<typeof MCheckbox>) {
  // Without a checked prop the state starts as undefined, and the first change turns it into true.
  const [checked, setChecked] = useState(isInitiallyChecked);
  return (
    <MCheckbox
      title="Register without a personal id"
      checked={checked}
      onChange={() => setChecked(!checked)}
      {...otherProps}
    />
  );
}

/**
 * Long enough to wrap, for the checkbox sample that shows two lines.
 */
const longText = 'I would like to receive offers, invitations and news from the club and its partners by text message';

/**
 * Default options of StatefulRadioButtonGroup, which selects the first entry, so reordering these
 * changes what the samples show at the start.
 */
const genders: RadioOption[] = [
  { label: 'Male', key: 'male' },
  { label: 'Female', key: 'female' },
  { label: 'Other', key: 'other' },
];

/**
 * State holds the whole option object, not its key, and the setter goes straight in as
 * onPressItem, so the group has to report the pressed option itself. The list needs at least one
 * entry, or nothing is selected at the start.
 */
function StatefulRadioButtonGroup({ options = genders, disabled }: { options?: RadioOption[]; disabled?: boolean }) {
  const [selected, setSelected] = useState(options[0]);
  return (
    <MRadioButtonGroup
      label="Gender"
      options={options}
      selectedOption={selected}
      onPressItem={setSelected}
      disabled={disabled}
    />
  );
}

/**
 * The answer has three states: undefined while unanswered, false for no and true for yes. Giving
 * initialAnswer a default of false would make the unanswered sample look the same as the "no"
 * sample.
 */
function StatefulYesNoQuestion({ initialAnswer }: { initialAnswer?: boolean }) {
  const [answer, setAnswer] = useState(initialAnswer);
  return <MCloseEndedInput label="Do you smoke?" selectedOption={answer} setSelectedOption={setAnswer} />;
}

/**
 * Ids count from 1, so 'Stockholm' gets 1 and 'Göteborg' gets 2. The long fourth name is there to
 * strain the row layout.
 */
const regionOptions: DrawerOption[] = [
  'Stockholm',
  'Göteborg',
  'Malmö',
  'Region Hovedstaden med en meget lang betegnelse',
  'Uppsala',
].map((name, index) => ({ id: index + 1, name }));

/**
 * Ids and names run together from 1 to 300. Being longer than 100 entries, this list also makes
 * StatefulDrawer label its button "Facility" instead of "Region".
 */
const manyOptions = Array.from({ length: 300 }, (_, index) => ({ id: index + 1, name: `Kobalune ${index + 1}` }));

/**
 * Covers an entry flagged as having an image but given none, next to one that does bring a
 * picture. These options have no id, unlike the regions.
 */
const instructors: DrawerOption[] = [
  { name: 'Åsa Lind', hasImage: true },
  { name: 'Mehmet Yılmaz', hasImage: true, image: createSampleImage(200, 200, 50, 50) },
  { name: '', hasImage: true },
];

/**
 * Keeps the selection outside the drawer, so it survives closing and reopening; whether the drawer
 * is open belongs to OpenedByButton, which hands in isOpen and close. The text line behind the
 * drawer prints both state values, which makes selection and hide events visible while trying it
 * out.
 */
function StatefulDrawer({ options = regionOptions }: { options?: DrawerOption[] }) {
  // Starts on the second entry, 'Göteborg' by default, so an option other than the first is seen
  // selected. Lists passed in need at least two entries for that.
  const [region, setRegion] = useState<DrawerOption | undefined>(options[1]);
  // Counts the onModalHide calls. The updater form used there adds to the latest count, so two
  // calls before a render still add two.
  const [timesHidden, setTimesHidden] = useState(0);
  return (
    <OpenedByButton title={options.length > 100 ? 'Facility' : 'Region'}>
      {(isOpen, close) => (
        <>
          <MText color="#FFFFFF" title={`${region?.name}, hidden ${timesHidden} times`} />
          <MBottomDrawer
            drawerVisible={isOpen}
            setDrawerVisible={close}
            heading="Region"
            description="Choose where you want to train"
            isSelectable
            optionType="region"
            options={options}
            selectedOption={region}
            onPressItem={(option) => {
              // The choice is stored before the drawer is asked to close, and both happen in one
              // press. Without the close call here, picking an option would only change the
              // selection.
              setRegion(option);
              close();
            }}
            onModalHide={() => setTimesHidden((times) => times + 1)}
          />
        </>
      )}
    </OpenedByButton>
  );
}

/**
 * Fills in the fields of a BusinessUnit that the samples do not vary. A region's id is the length
 * of its name, so 'North' and 'South' both get 5: regions in this data are told apart by name, not
 * by id. Leaving the region out gives a facility with region undefined.
 */
const createFacility = (id: number, name: string, region?: string): BusinessUnit => ({
  id,
  name,
  region: region ? { id: region.length, name: region } : undefined,
  address: { street: '', postalCode: '', city: '' },
  location: 'SE',
  company: { id: 1, name: 'Club' },
  settings: {},
});

/**
 * Order and ids matter to several samples: index 1 is the preset facility, slice(3) isolates
 * 'Island' as the one without a region, ids 3 and 4 start as preferred, and id 2 is the current
 * one among the radio button cards. Insert new facilities with that in mind.
 */
const fourFacilities = [
  createFacility(1, 'Apple Yard', 'North'),
  createFacility(2, 'Östra hamnen', 'South'),
  createFacility(3, 'The old swimming hall behind the central station', 'Stockholm and surroundings'),
  createFacility(4, 'Island'),
];

/**
 * Multiplying by 7919 shuffles the names so that sorting can be seen: indexes 0, 1, 2 give Club 0,
 * Club 919, Club 838. As 7919 shares no factor with 1000, the 300 names stay distinct. The
 * remainder by 12 spreads them evenly, 25 facilities to each of Region 0 to Region 11.
 */
const manyFacilities = Array.from({ length: 300 }, (_, index) =>
  createFacility(index + 1, `Club ${(index * 7919) % 1000}`, `Region ${index % 12}`),
);

type FilterProps = { facilities: BusinessUnit[]; presetFacility?: BusinessUnit };

/**
 * Region names are worked out from the facilities on every render, with a translated "all" label
 * and English string comparison. The preset facility is copied on every render too, so the filter
 * gets an object with equal content but a new identity, as can happen when data is fetched again.
 */
function StatefulFacilityFilter({ facilities, presetFacility }: FilterProps) {
  const { t } = useTranslation();
  // Null means nothing has been chosen yet. A preset facility is not written into this state; it
  // reaches the filter only as currentBusinessUnit.
  const [chosen, setChosen] = useState<FacilityChoice | null>(null);
  return (
    <MFacilityFilter
      regions={getRegionNames(facilities, t('common:all'), createCompareStrings('en'))}
      businessUnits={facilities}
      currentBusinessUnit={presetFacility && { ...presetFacility }}
      selectedFacility={chosen}
      setSelectedFacility={setChosen}
      regionLabel="Region"
      regionPlaceholder="Choose region"
      facilityLabel="Facility"
      facilityPlaceholder="Choose facility"
    />
  );
}

/**
 * Returns an array of rows without a wrapping view, so each element needs its own key.
 */
function StatefulPreferredFacilities() {
  // Holds ids, not facilities; 3 and 4 are the last two of fourFacilities.
  const [preferred, setPreferred] = useState([3, 4]);
  // Removes the id if it is there and appends it otherwise: from [3, 4], pressing 3 gives [4] and
  // pressing 1 gives [3, 4, 1]. Both branches build a new array, because React ignores a state
  // update that hands back the same reference.
  const toggle = ({ id }: BusinessUnit) =>
    setPreferred(preferred.includes(id) ? preferred.filter((other) => other !== id) : [...preferred, id]);
  return fourFacilities.map((item) => (
    <MPreferredFacilityItem key={item.id} item={item} isPreferred={preferred.includes(item.id)} onPressItem={toggle} />
  ));
}

/**
 * One entry without a description, one with a short one and one with both texts long. The name
 * doubles as React key and as the chosen value, so names must stay unique.
 */
const classes = [
  { name: 'Yoga' },
  { name: 'Core 30', description: 'Half an hour for belly and back.' },
  {
    name: 'Cycling with intervals for those who already know what a threshold is',
    description:
      'Bring water and a towel. The bikes are set up ten minutes before the class, and whoever comes after the warm-up has begun waits for the next one, because the first minutes decide how the rest of the hour feels.',
  },
];

/**
 * Like StatefulPreferredFacilities, but tracks names instead of ids, and the option reports just
 * the name when pressed.
 */
function StatefulFilterOptions() {
  // The second and third classes start chosen. 'Yoga' is left as the row that is neither chosen
  // nor described, which the sample's title promises.
  const [chosen, setChosen] = useState(['Core 30', classes[2]?.name]);
  // Builds a new array on every press so that React renders again; a name taken out and chosen
  // again moves to the end.
  const toggle = (name: string) =>
    setChosen(chosen.includes(name) ? chosen.filter((other) => other !== name) : [...chosen, name]);
  return classes.map(({ name, description }, index) => (
    <MFilterOption
      key={name}
      item={name}
      description={description}
      selected={chosen.includes(name)}
      isLastItem={index === classes.length - 1}
      filterScreen="CLASSES"
      onPressFilterResource={toggle}
    />
  ));
}

/**
 * Read once from the dark theme at load, so the colour taken from it does not follow a later theme
 * change.
 */
const { accent } = defaultDarkTheme.colors;

/**
 * Shared by the single and the multiple selection samples. Selections are stored as these very
 * texts, so a preset such as 'Lose weight' has to be spelled exactly as it is here.
 */
const goals = ['Build strength', 'Lose weight', 'Run a marathon before the end of next year', 'Sleep better'];

function StatefulListInput({ initialOption = '' }: { initialOption?: string }) {
  const [selected, setSelected] = useState(initialOption);
  return (
    <MListInput
      label="How often do you train?"
      options={goals}
      selectedOption={selected}
      setSelectedOption={setSelected}
    />
  );
}

/**
 * Hands the state setter over directly, so the input works out the whole next selection itself,
 * whereas in StatefulFilterOptions the wrapper adds and removes entries.
 */
function StatefulMultiSelectInput() {
  const [selected, setSelected] = useState(['Lose weight']);
  return (
    <MMultiSelectInput
      label="What do you track?"
      options={goals}
      selectedOptions={selected}
      setSelectedOptions={setSelected}
    />
  );
}

/**
 * Numbers the methods by position, starting at 1. Ids are therefore unique within one call only:
 * 'SWISH' in the list of five and a lone 'CARD_DEBIT' both get 1.
 */
const createPaymentMethods = (...types: PaymentMethodType[]) => types.map((type, index) => ({ id: index + 1, type }));

const fivePaymentMethods = createPaymentMethods('SWISH', 'KLARNA', 'CARD_CREDIT', 'VIPPS', 'CUSTOMER_ACCOUNT');

/**
 * Other props are spread after the state, so a sample can pin a value: "later only" passes
 * paymentImmediacy and thereby overrides the stored immediacy for good. The setter for the method
 * is left out of the prop type, which keeps a sample from cutting the selection off from its
 * state.
 */
function StatefulPaymentMethods({
  paymentMethods = fivePaymentMethods,
  ...otherProps
}: Omit<Partial<ComponentProps<typeof MSelectPaymentMethod>>, 'setSelectedPaymentMethod'>) {
  // The first method is selected from the start, 'SWISH' for the default list.
  const [method, setMethod] = useState(paymentMethods[0]);
  const [immediacy, setImmediacy] = useState(OrderPaymentImmediacy.PAY_NOW);
  return (
    <MSelectPaymentMethod
      paymentMethods={paymentMethods}
      selectedPaymentMethod={method}
      setSelectedPaymentMethod={setMethod}
      paymentImmediacy={immediacy}
      onChangePaymentImmediacy={setImmediacy}
      {...otherProps}
    />
  );
}

/**
 * Shown whole in "now or later", while "later only" reuses just the body.
 */
const payLaterMessage = { title: 'Pay at the desk', body: 'Please come ten minutes early.' };

/**
 * Previews must be rendered as components, not called as plain functions: some use hooks
 * themselves, and a direct call would attach those hooks to the caller.
 */
export const samples: Samples = {
  Choice: [
    {
      title: 'with a box of its own',
      // One boolean drives both the row and the box inside it. TickBox gets no press handler, so
      // the press is handled by Choice alone.
      Preview: function Preview() {
        const [isChosen, setIsChosen] = useState(false);
        return (
          <Choice title="Remember me" isChosen={isChosen} onPress={() => setIsChosen(!isChosen)}>
            <TickBox isTicked={isChosen} />
          </Choice>
        );
      },
    },
    {
      title: 'as one of several answers',
      // Storing a single answer makes the rows exclude each other; pressing the chosen row again
      // sets the same value and changes nothing.
      Preview: function Preview() {
        const [chosen, setChosen] = useState('Yoga');
        return (
          <View style={{ gap: 8 }}>
            {['Yoga', 'Strength', 'Dance'].map((answer) => (
              <AnswerRow
                key={answer}
                role="radio"
                title={answer}
                isChosen={answer === chosen}
                onPress={() => setChosen(answer)}
              />
            ))}
          </View>
        );
      },
    },
  ],
  MBottomDrawer: [
    { title: 'one of a few', Preview: () => <StatefulDrawer /> },
    { title: 'one of 300', Preview: () => <StatefulDrawer options={manyOptions} /> },
    {
      title: 'a list to read',
      // Leaves out isSelectable and onPressItem, so the entries are there to be read and not
      // picked.
      Preview: () => (
        <OpenedByButton title="Instructors">
          {(isOpen, close) => (
            <MBottomDrawer
              drawerVisible={isOpen}
              setDrawerVisible={close}
              heading="Instructors"
              options={instructors}
            />
          )}
        </OpenedByButton>
      ),
    },
    {
      title: 'things to do',
      // Uses the drawer as a menu: a pressed entry only closes it and no selection is kept. There
      // is no heading here, so the accessibilityLabel supplies the name.
      Preview: () => (
        <OpenedByButton title="Manage">
          {(isOpen, close) => (
            <MBottomDrawer
              accessibilityLabel="Manage"
              drawerVisible={isOpen}
              setDrawerVisible={close}
              isSelectable
              options={[{ name: 'Sign the agreement', hasBadge: true }, { name: 'Send a payment certificate' }]}
              onPressItem={close}
            />
          )}
        </OpenedByButton>
      ),
    },
  ],
  MCheckbox: [
    { title: 'clear', Preview: () => <StatefulCheckbox /> },
    { title: 'ticked', Preview: () => <StatefulCheckbox checked /> },
    { title: 'clear, disabled', Preview: () => <StatefulCheckbox disabled /> },
    { title: 'ticked, disabled', Preview: () => <StatefulCheckbox checked disabled /> },
    { title: 'two lines', Preview: () => <StatefulCheckbox title={longText} /> },
    {
      title: 'password rule, met',
      // The met and the unmet rule differ in checked alone; keep their other props alike so that
      // the two can be compared.
      Preview: () => <StatefulCheckbox title="One number" checked disabled isStrongPasswordEnabled size={9} />,
    },
    {
      title: 'password rule, not met',
      Preview: () => <StatefulCheckbox title="One number" disabled isStrongPasswordEnabled size={9} />,
    },
  ],
  MCloseEndedInput: [
    { title: 'no answer yet', Preview: () => <StatefulYesNoQuestion /> },
    { title: 'no', Preview: () => <StatefulYesNoQuestion initialAnswer={false} /> },
  ],
  MDropdown: [
    { title: 'with a label', Preview: () => <MDropdown label="Select facility" selectedOption={{ name: 'Söder' }} /> },
    {
      title: 'with a letter, long',
      // Has hasImage set but no picture, and passes the background colour that goes with it.
      Preview: () => (
        <MDropdown
          label="Select resource"
          selectedOption={{
            name: 'Anna-Karin Lindström-Björkhagen, physiotherapist',
            hasImage: true,
            imageBackgroundColor: accent[700],
          }}
        />
      ),
    },
    {
      title: 'with an icon',
      Preview: () => <MDropdown leftIcon="calendar" selectedOption={{ name: '01 Jan - 31 Dec, 2026' }} />,
    },
    {
      title: 'disabled',
      Preview: () => <MDropdown disabled leftIcon="filter" label="Status" selectedOption={{ name: 'Paid' }} />,
    },
  ],
  MFacilityFilter: [
    { title: 'four facilities', Preview: () => <StatefulFacilityFilter facilities={fourFacilities} /> },
    { title: '300 facilities', Preview: () => <StatefulFacilityFilter facilities={manyFacilities} /> },
    {
      title: 'a facility given',
      Preview: () => <StatefulFacilityFilter facilities={fourFacilities} presetFacility={fourFacilities[1]} />,
    },
    {
      title: 'a single facility without a region',
      // Leaves only 'Island', so the regions are derived from a list in which no facility has one.
      Preview: () => <StatefulFacilityFilter facilities={fourFacilities.slice(3)} />,
    },
  ],
  MFilterCategory: [
    {
      title: 'nothing chosen',
      // The prompt text travels as the only entry of selectedFilter, the same prop that carries
      // real choices in the next sample.
      Preview: () => (
        <MFilterCategory filterType="Classes" selectedFilter={['Select your classes']} getAllGroupActivitiesSuccess />
      ),
    },
    {
      title: 'chosen, more than fit',
      Preview: () => (
        <MFilterCategory
          filterType="Classes"
          selectedFilter={['Yoga', 'Core 30', 'Cycling', 'Aqua for beginners', 'Running']}
          getAllGroupActivitiesSuccess
        />
      ),
    },
    {
      title: 'a period',
      Preview: () => (
        <MFilterCategory
          filterType="Date"
          isDateRangeType
          selectedDateRange={{ start: '2027-01-05', end: '2027-01-12' }}
          getAllGroupActivitiesSuccess
        />
      ),
    },
    {
      title: 'one day',
      // Start and end fall on the same date but are different strings, since only the end carries
      // a time. Comparing the raw strings would take this for a period of two dates.
      Preview: () => (
        <MFilterCategory
          filterType="Date"
          isDateRangeType
          selectedDateRange={{ start: '2027-01-05', end: '2027-01-05T23:59:59' }}
          getAllGroupActivitiesSuccess
        />
      ),
    },
    {
      title: 'disabled: nothing to choose from',
      Preview: () => (
        <MFilterCategory
          filterType="Classes"
          selectedFilter={['No classes available']}
          getAllGroupActivitiesSuccess
          disabled
        />
      ),
    },
    {
      title: 'pressable before its data are there',
      // Leaves out getAllGroupActivitiesSuccess, which the other samples of this component set,
      // and passes serviceFilterState in its place.
      Preview: () => <MFilterCategory filterType="Facility" selectedFilter={['Apple Yard']} serviceFilterState />,
    },
  ],
  MFilterOption: [{ title: 'chosen, described and neither', Preview: StatefulFilterOptions }],
  MListInput: [
    { title: 'nothing chosen', Preview: () => <StatefulListInput /> },
    { title: 'one chosen', Preview: () => <StatefulListInput initialOption="Lose weight" /> },
  ],
  MMultiSelectInput: [{ title: 'one chosen', Preview: StatefulMultiSelectInput }],
  MPreferredFacilityItem: [{ title: 'two of four preferred', Preview: StatefulPreferredFacilities }],
  MRadioButtonCard: [
    {
      title: 'the second is the current one',
      // The current facility is given by id, and 2 matches 'Östra hamnen', the second card.
      Preview: () =>
        fourFacilities.map((item) => (
          <MRadioButtonCard key={item.id} item={item} selectedBusinessUnit={2} setModalVisible={() => {}} />
        )),
    },
  ],
  MRadioButtonGroup: [
    { title: 'one chosen', Preview: () => <StatefulRadioButtonGroup /> },
    { title: 'disabled', Preview: () => <StatefulRadioButtonGroup disabled /> },
    {
      title: 'long labels',
      Preview: () => (
        <StatefulRadioButtonGroup
          options={[
            { label: 'Pay now', key: 'now' },
            { label: 'Pay later at the reception of the club', key: 'later' },
          ]}
        />
      ),
    },
  ],
  MSelectPaymentMethod: [
    { title: 'now', Preview: () => <StatefulPaymentMethods /> },
    {
      title: 'by card only',
      Preview: () => <StatefulPaymentMethods paymentMethods={createPaymentMethods('CARD_DEBIT')} />,
    },
    {
      title: 'now or later',
      // Does not pass paymentImmediacy, so the wrapper's state applies: it starts at PAY_NOW and
      // can be switched.
      Preview: () => (
        <StatefulPaymentMethods
          paymentAlternative={PaymentAlternative.PAY_OR_CONFIRM}
          orderConfirmationMessage={payLaterMessage}
        />
      ),
    },
    {
      title: 'later only',
      Preview: () => (
        <StatefulPaymentMethods
          paymentAlternative={PaymentAlternative.CONFIRM}
          paymentImmediacy={OrderPaymentImmediacy.PAY_LATER}
          orderConfirmationMessage={{ title: '', body: payLaterMessage.body }}
        />
      ),
    },
  ],
  TickBox: [
    {
      title: 'drawn',
      Preview: () => (
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <TickBox isTicked />
          <TickBox isTicked={false} />
        </View>
      ),
    },
    {
      title: 'pressed without its text',
      // Starts ticked. With no visible text beside the box, the accessibilityLabel is what names
      // it for screen readers.
      Preview: function Preview() {
        const [isTicked, setIsTicked] = useState(true);
        return (
          <StandaloneTickBox isTicked={isTicked} onPress={() => setIsTicked(!isTicked)} accessibilityLabel="Terms" />
        );
      },
    },
  ],
};
