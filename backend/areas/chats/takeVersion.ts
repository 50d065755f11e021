import type { PlayedVersion } from "../content/versions";

export const TITLE_LENGTH = 32;

const cut = (text: string) => text.slice(0, TITLE_LENGTH);

/** A room takes over its work's newest version. A title that its reader never chose goes with the work's name. */
export function takeVersion(room: PlayedVersion & { title: string }, newest: PlayedVersion) {
  const isChosen = cut(room.title) !== cut(room.workName);
  Object.assign(room, newest, !isChosen && { title: newest.workName });
}
