/** Words that haven't reached the server yet stay on the device, under their author's name. */
const getPlace = ({ owner, type, workId }) => `builder/${owner}/${type}/${workId}`;

export function keepUnsaved(work, text) {
  try {
    localStorage.setItem(getPlace(work), JSON.stringify({ text, at: Date.now(), seriesId: work.seriesId }));
  } catch {
    // A full or closed storage: the server still gets them.
  }
}

export function forgetUnsaved(work) {
  try {
    localStorage.removeItem(getPlace(work));
  } catch {
    // A closed storage has kept nothing.
  }
}

function listKept(place) {
  try {
    return Object.entries(localStorage)
      .filter(([key]) => key.startsWith(place))
      .map(([key, kept]) => ({ key, ...JSON.parse(kept) }));
  } catch {
    return [];
  }
}

/** What was written here after the server's copy was saved. */
export function findUnsaved(work) {
  const kept = listKept(getPlace(work))[0];
  if (kept && kept.at > Date.parse(work.savedAt ?? 0)) return kept;
  forgetUnsaved(work);
  return undefined;
}

/** Works that were never saved at all, whose page was closed without a connection. */
export const listUnsaved = (owner) =>
  listKept(`builder/${owner}/`).map(({ key, text }) => {
    const [, , type, workId] = key.split("/");
    return { type, workId, name: text.name };
  });
