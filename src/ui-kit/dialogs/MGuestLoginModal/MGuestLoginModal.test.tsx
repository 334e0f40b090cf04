import { screen } from '@testing-library/react-native';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MGuestLoginModal } from './MGuestLoginModal';

it.each([
  { title: 'confirm', shown: 'Confirm' },
  { title: 'Members only: log in', shown: 'Members only: log in' },
])('heads the dialog "$shown" when given "$title"', ({ title, shown }) => {
  renderPiece(<MGuestLoginModal isOpenModal title={title} />);
  expect(screen.getByRole('header', { name: shown })).toBeTruthy();
});
