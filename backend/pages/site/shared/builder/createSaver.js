import { askApp, request } from "../bridge.js";
import { forgetUnsaved, keepUnsaved } from "./unsaved.js";

const PAUSE_MS = 700;
const RETRY_MS = 4000;

/** Saves a work while it is written: a moment after each change, one at a time, again until it has worked. */
export function createSaver({ work, read, onState }) {
  const first = JSON.stringify(read());
  let saved = first;
  let timer;
  let running;
  let token;
  const keepToken = async () => {
    token = await askApp("get_access_token");
  };
  void keepToken();

  const isSaved = () => JSON.stringify(read()) === saved;
  const path = `/api/tavio/builder/works/${encodeURIComponent(work.workId)}`;
  const createBody = (text) => ({ type: work.type, text, seriesId: work.seriesId });

  async function send() {
    while (!isSaved()) {
      const text = read();
      onState("saving");
      await request("PUT", path, createBody(text));
      saved = JSON.stringify(text);
    }
    forgetUnsaved(work);
    onState("saved");
    void keepToken();
  }
  function fail(error) {
    onState("failed", error);
    // What the server has refused stays refused until it is changed.
    if (!(error.status < 500)) timer = setTimeout(trySaving, RETRY_MS);
    throw error;
  }
  /** Saves what isn't saved; rejects when it can't be now. */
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
  // The state tells of failures.
  const trySaving = () => flush().catch(() => {});

  /** A page that goes away has no time to ask for anything. */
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
    /** Nothing has been written since the page was opened. */
    isUntouched: () => JSON.stringify(read()) === first,
    note() {
      if (isSaved()) return forgetUnsaved(work);
      keepUnsaved(work, read());
      onState("changed");
      clearTimeout(timer);
      timer = setTimeout(trySaving, PAUSE_MS);
    },
    flush,
  };
}
