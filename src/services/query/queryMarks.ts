import { partialMatchKey, type QueryKey } from "@tanstack/react-query";

/** What the keys of a query, or of a whole factory, begin with. */
type Definition = { _def: QueryKey };

function createMark() {
  let beginnings: QueryKey[] = [];
  const has = (key: QueryKey) => beginnings.some((beginning) => partialMatchKey(key, beginning));
  return {
    has,
    add(...definitions: Definition[]) {
      beginnings = [...beginnings, ...definitions.map(({ _def }) => _def).filter((key) => !has(key))];
    },
    getDefinitions: (): Definition[] => beginnings.map((_def) => ({ _def })),
  };
}

/** What holds for some queries of all features. It is told where they are defined. */
export const queryMarks = {
  /** People return to it: it is on screen at the next start before the network answers. */
  kept: createMark(),
  /** The answer changes when the viewer blocks a work or a person, though the key doesn't say so. */
  blockDependent: createMark(),
};
