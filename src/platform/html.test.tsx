/*
 * Renders short HTML texts and checks the style that reaches the word. Bold and italic may only
 * show in the font family, while weight and style stay normal.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { HtmlView } from './html';

// In the last case, both the style and the tag `b` match a rule. The style's rule comes first, so
// the word is regular.
it.each([
  { html: '<p>word</p>', font: 'Regular' },
  { html: '<h2>word</h2>', font: 'Bold' },
  { html: '<p>a <strong>word</strong></p>', font: 'Bold' },
  { html: '<p>a <i>word</i></p>', font: 'Italic' },
  { html: '<p style="color: black; font-weight: 700">word</p>', font: 'Bold' },
  { html: '<p><span style="font-style: italic; font-family: Arial">word</span></p>', font: 'Italic' },
  { html: '<b style="font-weight: normal"><p>word</p></b>', font: 'Regular' }, // typical of texts from a word processor
])('renders the word in $html with the font family $font', ({ html, font }) => {
  const props = { color: 'white', linkColor: 'orange', fontSize: 16, onLink: jest.fn() };
  render(<HtmlView {...props} html={html} fontFamily="Regular" boldFamily="Bold" italicFamily="Italic" />);
  // Flattening merges nested styles into one object. A missing weight or style counts as normal.
  const {
    fontWeight = 'normal',
    fontStyle = 'normal',
    fontFamily,
  } = StyleSheet.flatten(screen.getByText('word').props.style);
  expect({ fontFamily, fontWeight, fontStyle }).toEqual({
    fontFamily: font,
    fontWeight: 'normal',
    fontStyle: 'normal',
  });
});
