/*
 * Checks that pressing the backdrop asks the parent to close the drawer, however often it happens.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MBottomDrawer } from './MBottomDrawer';

it('does not reopen when the backdrop is pressed again while the drawer closes', () => {
  const setDrawerVisible = jest.fn();
  const createDrawer = (isVisible: boolean) => (
    <MBottomDrawer heading="Region" drawerVisible={isVisible} setDrawerVisible={setDrawerVisible} options={[]} />
  );
  const { rerender } = renderWithStore(createDrawer(true));
  const pressBackdrop = () => fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  pressBackdrop();
  rerender(createDrawer(false));
  pressBackdrop();
  // The second press comes when `drawerVisible` is already false. A handler that toggled the value
  // would report `true` here and open the drawer again.
  expect(setDrawerVisible.mock.calls).toEqual([[false], [false]]);
});
