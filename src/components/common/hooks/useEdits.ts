import { mapValues } from "es-toolkit/object/mapValues";
import { pickBy } from "es-toolkit/object/pickBy";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { useState } from "react";
import { askWithDialog } from "@/components/common/popups/askWithDialog";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { mergeList } from "@/lib/mergeList";

/** The server drops the spaces around a text. */
const isSame = (one: unknown, other: unknown) =>
  typeof one === "string" && typeof other === "string" ? one.trim() === other.trim() : isEqual(one, other);

type Values = Record<string, unknown>;
type Source<Fields> = {
  /** What is saved, as far as is known here. */
  saved: Fields;
  /** Asks the server for it; absent for something new. */
  read?: () => Promise<Fields>;
};
/** `known`: what may be saved without anybody else's doing, first what the edit began with. */
type Edit = { value: unknown; known: unknown[] };
type Edits = Record<string, Edit>;

const getValue = ({ value, known: [before] }: Edit, saved: unknown) =>
  [before, value, saved].every(Array.isArray)
    ? mergeList(before as unknown[], value as unknown[], saved as unknown[])
    : value;

const layEdits = <Fields extends Values>(edits: Edits, saved: Fields): Fields => ({
  ...saved,
  ...mapValues(edits, (edit, name) => getValue(edit, saved[name])),
});

const getChanges = <Fields extends Values>(fields: Fields, saved: Fields) =>
  pickBy<Values>(fields, (value, name) => !isEqual(value, saved[name])) as Partial<Fields>;

const askToOverwrite = () =>
  askWithDialog({
    title: "다른 창에서 고친 내용이 있어요",
    description: "여기 쓴 것으로 저장하면 그 내용은 사라져요",
    primaryActionLabel: "덮어쓰기",
    secondaryActionLabel: "계속 작성",
  });

/**
 * What somebody changes in a form. All else follows what is saved, which another device may change; of a list only
 * what was added, taken out or moved here is done to it.
 */
export function useEdits<Fields extends Values>({ saved, read }: Source<Fields>, begun?: Partial<Fields>) {
  const addEdits = (edits: Edits, values: Values): Edits => {
    const added: Edits = mapValues(values, (value, name) => ({
      value,
      // A list is changed as it is shown, with what others have done to it.
      known: (!Array.isArray(value) && edits[name]?.known) || [saved[name]],
    }));
    return pickBy<Edits>({ ...edits, ...added }, ({ value }, name) => !isEqual(value, saved[name])) as Edits;
  };
  const [edits, setEdits] = useState(() => addEdits({}, begun ?? {}));
  const [isChecking, setChecking] = useState(false);
  const { handleErrorWithToast } = useApiErrorHandler();
  const fields = layEdits(edits, saved);
  const changes = getChanges(fields, saved);

  const check = async (theirs: Fields) => {
    const isElsewhere = ({ value, known }: Edit, name: string) =>
      !Array.isArray(value) && ![value, ...known].some((each) => isSame(each, theirs[name]));
    const isLost = Object.entries(edits).some(([name, edit]) => isElsewhere(edit, name));
    if (isLost && !(await askToOverwrite())) return undefined;
    // The answer to what is sent now may be lost, and it be sent again.
    setEdits((current) =>
      mapValues(current, ({ value, known }, name) => ({
        value,
        known: [...known, theirs[name], edits[name]?.value],
      })),
    );
    const merged = layEdits(edits, theirs);
    return { fields: merged, changes: getChanges(merged, theirs) };
  };

  return {
    fields,
    changes,
    isChanged: Object.keys(changes).length > 0,
    isChecking,
    edit: (values: Partial<Fields>) => setEdits((current) => addEdits(current, values)),
    /** Once all is saved. */
    forget: () => setEdits({}),
    /** What is to be sent now. Nothing if that can't be known, or would take words from another device that are to stay. */
    settle() {
      if (!read) return Promise.resolve({ fields, changes });
      setChecking(true);
      return read()
        .then(check)
        .catch(handleErrorWithToast)
        .finally(() => setChecking(false));
    },
  };
}
