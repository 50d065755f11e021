/** Words that have not reached the server yet stay on the device, under their author's name. */
const getKey = ({ owner, type, workId }) => `builder/${owner}/${type}/${workId}`;

/** `saving`: which window's saving brings them to the server, and from which revision it starts. */
export function keepUnsaved(work, text, saving) {
  try {
    localStorage.setItem(getKey(work), JSON.stringify({ text, ...saving }));
  } catch {
    // A full or closed storage: the server still gets them.
  }
}

function readKept(work) {
  try {
    return JSON.parse(localStorage.getItem(getKey(work))) ?? undefined;
  } catch {
    return undefined;
  }
}

/** With a `writer`, only what that window wrote. */
export function forgetUnsaved(work, writer) {
  if (!writer || readKept(work)?.writer === writer) localStorage.removeItem(getKey(work));
}

/** What the server hasn't got. A page that closed didn't hear whether its last words arrived. */
export function findUnsaved(work) {
  const kept = readKept(work);
  if (!kept || !(work.saves[kept.writer] >= kept.order)) return kept;
  forgetUnsaved(work);
  return undefined;
}

/** Works that were never saved at all, whose page was closed without a connection. */
export const listUnsaved = (owner) =>
  Object.keys(localStorage)
    .filter((key) => key.startsWith(`builder/${owner}/`))
    .map((key) => {
      const [, , type, workId] = key.split("/");
      return { type, workId, name: readKept({ owner, type, workId })?.text.name };
    });
