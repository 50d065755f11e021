/** Words that have not reached the server yet stay on the device, under their author's name. */
const getKey = ({ owner, type, workId }) => `builder/${owner}/${type}/${workId}`;

export function keepUnsaved(work, text) {
  try {
    localStorage.setItem(getKey(work), JSON.stringify({ text, at: Date.now() }));
  } catch {
    // A full or closed storage: the server still gets them.
  }
}

export const forgetUnsaved = (work) => localStorage.removeItem(getKey(work));

export function findUnsaved(work) {
  try {
    return JSON.parse(localStorage.getItem(getKey(work)))?.text;
  } catch {
    return undefined;
  }
}

/** Works that were never saved at all, whose page was closed without a connection. */
export const listUnsaved = (owner) =>
  Object.keys(localStorage)
    .filter((key) => key.startsWith(`builder/${owner}/`))
    .map((key) => {
      const [, , type, workId] = key.split("/");
      return { type, workId, name: findUnsaved({ owner, type, workId })?.name };
    });
