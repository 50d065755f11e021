import { onAppMessage, tellApp } from "../bridge.js";

/** Words that have not reached the server yet stay on the device, under their author's name: each window's its own. */
const getPlace = ({ owner, type, workId }) => `builder/${owner}/${type}/${workId}/`;

/** Drafts that were deleted in the app's own list take their words along. The app answers before any request is sent. */
onAppMessage("set_deleted", ({ works }) => {
  for (const { key, at } of listKept("builder/"))
    if (works.some(({ workId, deletedAt }) => key.includes(`/${workId}/`) && at <= deletedAt))
      localStorage.removeItem(key);
});
tellApp("find_deleted");

/** The app's own list names a new work until its words have arrived. */
const tellUnsaved = ({ type, workId }, name) => tellApp("set_unsaved", { type, workId, name });

/** `saving`: which window's saving brings them to the server, and from which revision it starts. */
export function keepUnsaved(work, text, saving) {
  try {
    localStorage.setItem(getPlace(work) + saving.writer, JSON.stringify({ text, at: Date.now(), ...saving }));
    if (!work.isRegistered) tellUnsaved(work, text.name);
    return true;
  } catch {
    // A full or closed storage: the server still gets them.
    return false;
  }
}

/** Only what that window wrote. */
export function forgetUnsaved(work, writer) {
  tellUnsaved(work);
  try {
    localStorage.removeItem(getPlace(work) + writer);
  } catch {
    // A closed storage has kept nothing.
  }
}

/** The words of a work that can't be changed any more go on as those of a new one. */
export function moveUnsaved(work, workId) {
  for (const { key, writer } of listKept(getPlace(work)))
    localStorage.setItem(getPlace({ ...work, workId }) + writer, localStorage.getItem(key));
  discardUnsaved(work);
}

/** What all windows wrote. */
export function discardUnsaved(work) {
  tellUnsaved(work);
  for (const { key } of listKept(getPlace(work))) localStorage.removeItem(key);
}

/** The latest first. */
function listKept(place) {
  try {
    return Object.entries(localStorage)
      .filter(([key]) => key.startsWith(place))
      .map(([key, kept]) => ({ key, ...JSON.parse(kept) }))
      .sort((a, b) => b.at - a.at);
  } catch {
    return [];
  }
}

/** What the server hasn't got. A page that closed didn't hear whether its last words arrived. */
export function findUnsaved(work) {
  const isThere = ({ writer, order }) => work.saves[writer] >= order;
  const kept = listKept(getPlace(work));
  for (const { writer } of kept.filter(isThere)) forgetUnsaved(work, writer);
  return kept.find((each) => !isThere(each));
}

const getPicture = (workId, { cover }) => ({
  w200: cover
    ? cover.replace(/(?:_w\d+)?(\.\w+)$/, "_w200$1")
    : `/cdn/stories/${encodeURIComponent(workId)}/square_w200.webp`,
});

/** Works with words that a page couldn't save before it was closed. */
export function listUnsaved(owner) {
  const works = new Map();
  for (const { key, text } of listKept(`builder/${owner}/`)) {
    const [, , type, workId] = key.split("/");
    if (!works.has(workId))
      works.set(workId, { owner, type, workId, name: text.name, profileImage: getPicture(workId, text) });
  }
  return [...works.values()];
}
