/** Lets a small control be pressed this far beyond its drawing, without taking more room. */
export const widenTouch = (vertical: number, horizontal = 0) => ({
  marginHorizontal: -horizontal,
  marginVertical: -vertical,
  paddingHorizontal: horizontal,
  paddingVertical: vertical,
});
