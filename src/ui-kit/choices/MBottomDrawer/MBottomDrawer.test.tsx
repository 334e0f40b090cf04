import { fireEvent, screen } from '@testing-library/react-native';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MBottomDrawer } from './MBottomDrawer';

it('does not rise again when a second press beside it meets it on its way down', () => {
  const setDrawerVisible = jest.fn();
  const draw = (isVisible: boolean) => (
    <MBottomDrawer heading="Region" drawerVisible={isVisible} setDrawerVisible={setDrawerVisible} options={[]} />
  );
  const { rerender } = renderPiece(draw(true));
  const pressBeside = () => fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  pressBeside();
  rerender(draw(false));
  pressBeside();
  expect(setDrawerVisible.mock.calls).toEqual([[false], [false]]);
});
