type Options = {
  /** Else it starts where it was. */
  path?: string;
  /** Without asking about unsaved changes. */
  isForced?: boolean;
};

const silence = (event: Event) => event.stopImmediatePropagation();

export function restartApp({ path, isForced }: Options = {}) {
  if (isForced) window.addEventListener("beforeunload", silence, { capture: true });
  if (path) window.location.replace(path);
  else window.location.reload();
}

/** The address is its own. */
export const takeRestart = () => false;
