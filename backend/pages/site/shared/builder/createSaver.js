import { askApp, request } from "../bridge.js";
import { createId } from "../createId.js";
import { forgetUnsaved, keepUnsaved } from "./unsaved.js";

const PAUSE_MS = 700;
const RETRY_MS = 4000;
const writer = createId();

/** Saves a work while it is written: a moment after each change, one at a time, again until it has worked. */
export function createSaver({ work, read, onState, onConflict, showVisibility }) {
  let revision = work.revision;
  /** Which one the author was shown: only another one is their choice. */
  let shownVisibility = work.text.visibility;
  let order = 0;
  let saved = JSON.stringify(read());
  let timer;
  let running;
  let token;
  const keepToken = () =>
    askApp("get_access_token").then((answer) => {
      token = answer;
    });
  void keepToken();
  const isSaved = () => JSON.stringify(read()) === saved;
  const getPath = () => `/api/tavio/builder/works/${encodeURIComponent(work.workId)}`;
  const createBody = (text) => {
    order += 1;
    // Sent once, a choice stays one until the server has answered: it may have arrived.
    if (text.visibility !== shownVisibility) shownVisibility = undefined;
    return { type: work.type, text, revision, shownVisibility, seriesId: work.seriesId, writer, order };
  };

  async function send() {
    const text = read();
    if (JSON.stringify(text) === saved) return;
    onState("saving");
    const known = saved;
    // It may arrive without an answer: what stands here then goes again, also when it is the old text.
    saved = undefined;
    const { data } = await request("PUT", getPath(), createBody(text)).catch((error) => {
      if (error.status < 500) saved = known;
      throw error;
    });
    revision = data.revision;
    shownVisibility = data.text.visibility;
    // Changed elsewhere, it shows here, but for a newer choice.
    if (read().visibility === text.visibility) showVisibility(shownVisibility);
    saved = JSON.stringify({ ...text, visibility: shownVisibility });
    void keepToken();
    if (isSaved()) {
      forgetUnsaved(work, writer);
      onState("saved");
    } else await send();
  }

  function fail(error) {
    onState("failed", error);
    if (error.code === "CHANGED_ELSEWHERE") onConflict();
    // Too many drafts, and the like: the next change tries again.
    else if (!error.code) timer = setTimeout(trySaving, RETRY_MS);
    throw error;
  }

  /** Resolves once everything is saved; rejects when it can't be now. */
  function flush() {
    clearTimeout(timer);
    running ??= send()
      .catch(fail)
      .finally(() => {
        running = undefined;
      });
    return running;
  }
  // The state tells of failures.
  const trySaving = () => flush().catch(() => {});

  const keep = () =>
    keepUnsaved(work, read(), {
      writer,
      order: order + 1,
      revision,
      shownVisibility,
      seriesId: work.seriesId,
    });
  function note() {
    if (isSaved()) return forgetUnsaved(work, writer);
    keep();
    onState("changed");
    clearTimeout(timer);
    timer = setTimeout(trySaving, PAUSE_MS);
  }

  /** A page that goes away has no time to ask for anything. */
  addEventListener("pagehide", () => {
    if (isSaved() || !token) return;
    void fetch(getPath(), {
      method: "PUT",
      keepalive: true,
      headers: { "Content-Type": "application/json", Authorization: `Bearer ${token}` },
      body: JSON.stringify(createBody(read())),
    }).then(
      ({ ok }) => ok && forgetUnsaved(work, writer),
      () => {},
    );
  });
  addEventListener("online", () => void trySaving());

  const look = () => request("GET", `${getPath()}?type=${work.type}`);
  const first = JSON.stringify(read());
  return {
    /** Goes on with what a closed window has left on the device, and now stands here. */
    resume(left) {
      // What was written on an older revision must not pass for a change to the newest.
      if (work.lastWriter !== left.writer) revision = left.revision;
      shownVisibility = left.shownVisibility;
      if (isSaved() || keep()) forgetUnsaved(work, left.writer);
    },
    /** Nothing has been written since the page was opened. */
    isUntouched: () => JSON.stringify(read()) === first,
    /** What stands here is given up for the server's copy, unless that is gone by now. */
    async giveUp() {
      const { hasDraft, isRegistered, refusal } = (await look()).data;
      if (!refusal && (hasDraft || isRegistered)) {
        clearTimeout(timer);
        saved = JSON.stringify(read());
        forgetUnsaved(work, writer);
      }
      location.reload();
    },
    note,
    flush,
    /** Sends also what is saved already: the draft may have been deleted or changed elsewhere since. */
    sendAll() {
      // Whoever hasn't written a word yet leaves no draft behind.
      if (revision > 0) {
        saved = undefined;
        keep();
      }
      return flush();
    },
    /** The server's copy is given up for what stands here. */
    async overwrite() {
      const { data } = await look().catch(() => ({}));
      // Without an answer the question comes back.
      if (data) revision = data.revision;
      await trySaving();
    },
  };
}
