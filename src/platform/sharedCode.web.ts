type LoadScript = (path: string) => Promise<void>;

/** The paths of the scripts with the code that several screens share. Set by `metro.config.js`, but not in development
 * builds. */
declare const __SHARED_CODE__: string[] | undefined;

/** Translations are named after their language, such as `/en-US-….js`, and need no shared code. */
const isTranslation = (path: string) => /\/[a-z]{2}-[A-Z\d]{2,3}-/.test(path);

const preloadScript = (path: string) => {
  const link = document.createElement('link');
  Object.assign(link, { rel: 'preload', as: 'script', href: path });
  document.head.append(link);
};

/** Returns a function that loads the shared code. Several calls load it only once, but after a failure, the next call
 * tries again. */
const createSharedCodeLoader = (loadScript: LoadScript, sharedScripts: string[]) => {
  let loading: Promise<unknown> | undefined;
  return () => {
    loading ??= Promise.all(sharedScripts.map(loadScript)).catch((error: unknown) => {
      loading = undefined;
      throw error;
    });
    return loading;
  };
};

/** Makes the login page appear sooner, because the code that other screens share is only loaded when the first of them
 * opens.
 *
 * Wraps `__loadBundleAsync`, with which Expo loads the script of a screen or a translation. Must run before Expo first
 * calls it, because a screen that loads without the shared code stays broken. */
const deferSharedCode = () => {
  const globalScope = globalThis as { __loadBundleAsync?: LoadScript };
  const loadScript = globalScope.__loadBundleAsync;
  if (!loadScript || typeof __SHARED_CODE__ === 'undefined') return;
  const loadSharedCode = createSharedCodeLoader(loadScript, __SHARED_CODE__);
  let isSharedCodeLoaded = false;
  globalScope.__loadBundleAsync = async (path) => {
    const needsSharedCode = !isTranslation(path);
    if (needsSharedCode && !isSharedCodeLoaded) {
      preloadScript(path); // downloads the screen's script at the same time as the shared code
      await loadSharedCode();
      isSharedCodeLoaded = true;
    }
    await loadScript(path);
  };
};

deferSharedCode();
