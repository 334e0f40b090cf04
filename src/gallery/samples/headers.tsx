/*
 * Shows page headers in many combinations of buttons, titles and links, together with two round or
 * back buttons on their own. A helper turns a title and a set of props into a sample, so a new
 * header variant takes one entry in the list.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { CloseCircleIcon } from '@/ui-kit/buttons/CloseCircleIcon/CloseCircleIcon';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import type { Samples } from '../types';

const press = () => undefined;

/**
 * The first argument names the sample; the title inside the header is a separate one, given in
 * `props`.
 */
const header = (title: string, props: ComponentProps<typeof PageHeader>) => ({
  title,
  // The negative margin lets the header reach 16 further on each side, 32 in all, than the other
  // samples.
  Draw: () => (
    <View style={{ marginHorizontal: -16 }}>
      <PageHeader {...props} />
    </View>
  ),
});

export const samples: Samples = {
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
      titleNumberOfLines: 2,
      isBackContain: true,
    }),
  ],
  CloseCircleIcon: [{ title: 'plain', Draw: () => <CloseCircleIcon /> }],
  MBackButton: [
    {
      title: 'over a picture',
      // A component in its own right, because it calls `useState`; it has to be rendered as an
      // element and not called like a plain helper.
      Draw: function Draw() {
        // The count picks the background by its remainder: 0 gives the first colour, 1 the second,
        // 2 the first again. Each press is thus visible.
        const [presses, setPresses] = useState(0);
        return (
          <View style={{ backgroundColor: ['#1AAE9F', '#C4D0D9'][presses % 2], height: 60 }}>
            <MBackButton onPress={() => setPresses(presses + 1)} />
          </View>
        );
      },
    },
  ],
};
