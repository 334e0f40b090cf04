type LoadCode = (path: string) => Promise<void>;
/** The build names the scripts that hold what several screens share; development builds have none. */
declare const __SHARED_CODE__: string[] | undefined;

const isText = (path: string) => /\/[a-z]{2}-[A-Z\d]{2,3}-/.test(path);

const fetchAhead = (path: string) => {
  const link = document.createElement('link');
  Object.assign(link, { rel: 'preload', as: 'script', href: path });
  document.head.append(link);
};

/** Fetches what screens share together with the first of them, instead of before the login. It must run first: a screen
 * that looks for it in vain stays broken. */
const shareCode = () => {
  const page = globalThis as { __loadBundleAsync?: LoadCode };
  const load = page.__loadBundleAsync;
  if (!load || typeof __SHARED_CODE__ === 'undefined') return;
  const scripts = __SHARED_CODE__;
  let isThere = false;
  let loading: Promise<unknown> | undefined;
  const loadShared = async () => {
    loading ??= Promise.all(scripts.map(load));
    try {
      await loading;
      isThere = true;
    } finally {
      loading = undefined;
    }
  };
  page.__loadBundleAsync = async (path) => {
    if (!isThere && !isText(path)) {
      fetchAhead(path);
      await loadShared();
    }
    await load(path);
  };
};

shareCode();
