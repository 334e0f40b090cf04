/** Extends the touch area of a small control by this many points on each side. The layout around it doesn't change. */
export const extendTouchArea = (vertical: number, horizontal = 0) => ({
  marginHorizontal: -horizontal,
  marginVertical: -vertical,
  paddingHorizontal: horizontal,
  paddingVertical: vertical,
});
