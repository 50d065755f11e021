import type { WorkText } from "./WorkText";

/** Gives each new ending's card a light that no other one has. The known ones keep theirs, wherever they move. */
export function lightEndings(text: WorkText, before?: WorkText): WorkText {
  const known = new Map(before?.endings.map(({ id, light }) => [id, light]));
  const taken = new Set(text.endings.map(({ id }) => known.get(id)));
  const takeNext = () => {
    let light = 1;
    while (taken.has(light)) light += 1;
    taken.add(light);
    return light;
  };
  return {
    ...text,
    endings: text.endings.map((ending) => ({ ...ending, light: known.get(ending.id) ?? takeNext() })),
  };
}
