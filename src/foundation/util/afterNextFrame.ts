/** Runs `callback` once the next frame is on the screen, for work that can wait. Returns a function that cancels it. */
export const afterNextFrame = (callback: () => void) => {
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(callback);
  });
  return () => cancelAnimationFrame(frame);
};
