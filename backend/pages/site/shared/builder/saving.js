import { askApp, request } from "../bridge.js";

// Changes that aren't on the server yet are stored on the device, by user.
const getStorageKey = ({ owner, type, workId }) => `builder/${owner}/${type}/${workId}`;

export function storeUnsaved(work, text) {
  try {
    localStorage.setItem(
      getStorageKey(work),
      JSON.stringify({ text, at: Date.now(), seriesId: work.seriesId }),
    );
  } catch {
    // The storage is full or blocked. The server still gets the text.
  }
}

export function removeUnsaved(work) {
  try {
    localStorage.removeItem(getStorageKey(work));
  } catch {
    // A blocked storage is empty.
  }
}

function listStored(prefix) {
  try {
    return Object.entries(localStorage)
      .filter(([key]) => key.startsWith(prefix))
      .map(([key, stored]) => ({ key, ...JSON.parse(stored) }));
  } catch {
    return [];
  }
}

/** Finds a stored text that is newer than the server's. */
export function findUnsaved(work) {
  const stored = listStored(getStorageKey(work))[0];
  if (stored && stored.at > Date.parse(work.savedAt ?? 0)) return stored;
  removeUnsaved(work);
  return undefined;
}

/** New works that were never saved, because the connection was missing. */
export const listUnsaved = (owner) =>
  listStored(`builder/${owner}/`).map(({ key, text }) => {
    const [, , type, workId] = key.split("/");
    return { type, workId, name: text.name };
  });

const SAVE_DELAY_MS = 700;
const RETRY_MS = 4000;

/** Saves a work shortly after each change, and retries until it has succeeded. */
export function createSaver({ work, read, onState }) {
  const initialText = JSON.stringify(read());
  let savedText = initialText;
  let timer;
  let running;
  let token;
  const cacheToken = async () => {
    token = await askApp("get_access_token");
  };
  void cacheToken();

  const isSaved = () => JSON.stringify(read()) === savedText;
  const path = `/api/tavio/builder/works/${encodeURIComponent(work.workId)}`;
  const createBody = (text) => ({ type: work.type, text, seriesId: work.seriesId });

  async function send() {
    while (!isSaved()) {
      const text = read();
      onState("saving");
      await request("PUT", path, createBody(text));
      savedText = JSON.stringify(text);
    }
    removeUnsaved(work);
    onState("saved");
    void cacheToken();
  }
  function fail(error) {
    onState("failed", error);
    // Refused texts (4xx) are sent again after the next change.
    if (!(error.status < 500)) timer = setTimeout(trySaving, RETRY_MS);
    throw error;
  }
  /** Saves now. Rejects if that fails. */
  function flush() {
    clearTimeout(timer);
    if (isSaved() && !running) return Promise.resolve();
    running ??= send()
      .catch(fail)
      .finally(() => {
        running = undefined;
      });
    return running;
  }
  // `onState` shows failures.
  const trySaving = () => flush().catch(() => {});

  // A closing page has no time to ask the app for a token, so it uses the cached one.
  addEventListener("pagehide", () => {
    if (isSaved() || !token) return;
    void fetch(path, {
      method: "PUT",
      keepalive: true,
      headers: { "Content-Type": "application/json", Authorization: `Bearer ${token}` },
      body: JSON.stringify(createBody(read())),
    }).catch(() => {});
  });
  addEventListener("online", () => void trySaving());

  return {
    /** Whether the text is the same as when the page was opened. */
    isUntouched: () => JSON.stringify(read()) === initialText,
    handleChange() {
      if (isSaved()) return removeUnsaved(work);
      storeUnsaved(work, read());
      onState("changed");
      clearTimeout(timer);
      timer = setTimeout(trySaving, SAVE_DELAY_MS);
    },
    flush,
  };
}
