/** Runs what nobody waits for, once the next picture is on the screen; answers how to call it off. */
export const afterDrawing = (run: () => void) => {
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(run);
  });
  return () => cancelAnimationFrame(frame);
};
