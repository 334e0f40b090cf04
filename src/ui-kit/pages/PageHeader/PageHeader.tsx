/*
 * Puts the title in the normal flow of a row and lays the back, close and filter buttons over its
 * ends, while links take up their own space beside it. Since the overlaid buttons take no space,
 * the title's padding has to keep clear of them, and it is put together from the same flags that
 * show the buttons. Props that the header doesn't use itself are passed on to `HeaderTitle`, and
 * also to `isFilterLoading`, which decides whether the filter button spins. Navigation is left to
 * the callbacks.
 */
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';
import { resetGroupClassFilters } from '@/features/classes/store/groupActivities/actions';
import { useAppDispatch } from '@/foundation/store/hooks';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MLinkButton } from '@/ui-kit/buttons/MLinkButton/MLinkButton';
import { CloseCircleIcon } from '@/ui-kit/pictures/CloseCircleIcon/CloseCircleIcon';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { FilterButton } from './FilterButton';
import { HeaderTitle, type HeaderTitleProps } from './HeaderTitle';
import { type FilterLoading, isFilterLoading } from './isFilterLoading';

type Props = HeaderTitleProps &
  FilterLoading & {
    /** Lets the title fill the whole row. By default, it gets half of the width. */
    titleFullWidth?: boolean;
    /**
     * The background. If it is missing or empty, the theme's `black[500]` is used.
     */
    color?: string;
    /** The space above the header. */
    margin?: number;
    /**
     * On by default, which makes the row 65 high. Without it, the content in the flow sets the
     * height, and the overlaid buttons add nothing to it.
     */
    useFixedHeight?: boolean;
    /**
     * Use either this or `isCloseContain`: both buttons stand in the same place at the left edge.
     */
    isBackContain?: boolean;
    onPressBack?: () => void;
    /** The name from which the back button's test id is made. */
    backButtonName?: string;
    isCloseContain?: boolean;
    onPressClose?: () => void;
    isFilterContain?: boolean;
    navigateToFilter?: () => void;
    isFiltered?: boolean;
    filterItemCount?: number;
    /** Shows a link that resets the filters, unless there is already a filter button. */
    isFilterResetContain?: boolean;
    /**
     * Called only by the reset link, so it has no effect while `isFilterContain` is set.
     */
    reset?: () => void;
    /** The text of a link on the right. */
    customLink?: string;
    customLinkPress?: () => void;
    customLinkDisabled?: boolean;
    testID?: string;
  };

/** The row at the top of a page: a back or close button, the title, and a filter button or a link. */
export function PageHeader({
  titleFullWidth = false,
  color,
  margin,
  useFixedHeight = true,
  isBackContain = false,
  onPressBack,
  backButtonName = 'back_button',
  isCloseContain = false,
  onPressClose,
  isFilterContain = false,
  navigateToFilter,
  isFiltered,
  filterItemCount,
  isFilterResetContain = false,
  reset,
  customLink,
  customLinkPress,
  customLinkDisabled = false,
  testID = getTestID('page_header_container'),
  ...titleAndFilterProps
}: Props) {
  const { t } = useTranslation();
  const { black } = useThemeColors();
  // The filter button takes precedence, so the two never appear together.
  const hasReset = isFilterResetContain && !isFilterContain;
  const hasLink = hasReset || Boolean(customLink);
  // Later styles override earlier ones, and a padding for one side beats `paddingHorizontal`. A
  // back button alone gives 60 on the left and 28 on the right; with a filter button, it is 60 on
  // both sides. A link stands in the flow and needs no room kept free, hence 0 on the right.
  // Without `titleFullWidth` or a link, the title gets half of the row, for example 200 of 400.
  const titleWidth =
    titleFullWidth || hasLink
      ? [
          styles.wideTitle,
          (isBackContain || isCloseContain) && styles.besideLeftButton,
          isFilterContain && styles.besideFilter,
          hasLink && styles.besideLink,
        ]
      : styles.title;
  // The title comes first, so that the buttons are drawn above it and receive their touches where
  // they overlap.
  return (
    <View
      style={[
        styles.row,
        useFixedHeight && styles.fixedHeight,
        hasLink && styles.withLink,
        { backgroundColor: color || black[500], marginTop: margin },
      ]}
      testID={testID}
    >
      <View style={titleWidth}>
        <HeaderTitle {...titleAndFilterProps} />
      </View>
      {isBackContain && <BackButton name={backButtonName} onPress={onPressBack} />}
      {isCloseContain && <CloseButton onPress={onPressClose} />}
      {isFilterContain && (
        <RightSlot>
          <FilterButton
            isFiltered={isFiltered}
            filterItemCount={filterItemCount}
            isLoading={isFilterLoading(titleAndFilterProps)}
            onPress={navigateToFilter}
          />
        </RightSlot>
      )}
      {hasReset && (
        <MLinkButton
          type="secondaryXsMedium"
          underlined
          title={t('groupActivity:reset')}
          onPress={reset}
          accessibilityHint={t('accessibility:resetButtonHint')}
        />
      )}
      {customLink ? (
        <MLinkButton
          type="secondaryXsMedium"
          underlined
          title={customLink}
          color={customLinkDisabled ? black[200] : undefined}
          disabled={customLinkDisabled}
          onPress={customLinkPress}
        />
      ) : null}
    </View>
  );
}

function BackButton({ name, onPress }: { name: string; onPress?: () => void }) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  // Closes the keyboard before the callback can leave the page. Without `onPress`, the button does
  // nothing else.
  const handlePress = () => {
    Keyboard.dismiss();
    onPress?.();
  };
  return (
    <LeftSlot
      name={name}
      label={t('accessibility:backButtonLabel')}
      hint={t('accessibility:backButtonHint')}
      onPress={handlePress}
    >
      <Icon name="chevron-left-circle" size={32} color={gray[100]} />
    </LeftSlot>
  );
}

/**
 * Unlike the back button, this one also changes the store. The action is dispatched at every
 * press, whichever page shows the header, and before `onPress` runs.
 */
function CloseButton({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const handlePress = () => {
    // Despite its name, keeps the class filters. It only clears the flags that say which of them have changed.
    dispatch(resetGroupClassFilters());
    Keyboard.dismiss();
    onPress?.();
  };
  return (
    <LeftSlot
      name="close_button"
      label={t('accessibility:closeButtonLabel')}
      hint={t('accessibility:closeButtonHint')}
      onPress={handlePress}
    >
      <CloseCircleIcon />
    </LeftSlot>
  );
}

type LeftSlotProps = { name: string; label: string; hint: string; onPress: () => void; children: ReactNode };

/** The button at the left edge of the header. `name` is part of its test id. */
function LeftSlot({ name, label, hint, onPress, children }: LeftSlotProps) {
  // The slot is as high as the header and centres its button. With `box-none`, touches beside the
  // button go through to what lies below, such as a title that can be pressed.
  return (
    <View style={[styles.end, styles.left]} pointerEvents="box-none">
      <TouchableOpacity
        {...a11yButton({ label, hint })}
        onPress={onPress}
        style={styles.leftButton}
        testID={getTestID(name)}
      >
        {children}
      </TouchableOpacity>
    </View>
  );
}

/**
 * The counterpart at the right edge. It brings no touchable of its own, because `FilterButton` is
 * one already.
 */
function RightSlot({ children }: { children: ReactNode }) {
  return (
    <View style={[styles.end, styles.right]} pointerEvents="box-none">
      {children}
    </View>
  );
}

/**
 * Change the paddings of the title together with the buttons. The back icon ends at 10 + 12 + 32 =
 * 54 from the left, just inside the 60 of `besideLeftButton`. `end` sets both `top` and `bottom`
 * to 0, so the slots follow the row's height whether it is fixed or not.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' },
  fixedHeight: { height: 65 },
  title: { width: '50%' },
  withLink: { paddingRight: 10 },
  wideTitle: { flex: 1, paddingHorizontal: 28 },
  besideLeftButton: { paddingLeft: 60 },
  besideFilter: { paddingRight: 60 },
  besideLink: { paddingRight: 0 },
  end: { bottom: 0, justifyContent: 'center', position: 'absolute', top: 0 },
  left: { left: 10 },
  right: { right: 10 },
  leftButton: { height: 48, justifyContent: 'center', paddingHorizontal: 12 },
});
