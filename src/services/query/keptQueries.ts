import { type DehydratedState, dehydrate, hydrate, type Query } from "@tanstack/react-query";
import { debounce } from "es-toolkit/function/debounce";
import { mapValues } from "es-toolkit/object/mapValues";
import { AppState } from "react-native";
import { jsonParseSafely } from "@/lib/value";
import { getCodeVersion } from "@/platform/codePush";
import { userStorage } from "@/services/storage/userStorage";
import { cutToFirstPage } from "./cutToFirstPage";
import { queryMarks } from "./queryMarks";
import { rootQueryClient } from "./rootQueryClient";

type Mark = keyof typeof queryMarks;
type Definitions = ReturnType<(typeof queryMarks)[Mark]["getDefinitions"]>;

const STORAGE_KEY = "kept-queries";
const MOST_QUERIES = 30;
const SAVE_AFTER_MS = 1000;

/** The code of another version may expect other records: it would stumble over these at every start. */
type Kept = DehydratedState & { version: string; marks: Record<Mark, Definitions> };

const isKept = ({ queryKey, state }: Query) => state.status === "success" && queryMarks.kept.has(queryKey);

function save() {
  const { queries } = dehydrate(rootQueryClient, {
    shouldDehydrateQuery: isKept,
    shouldDehydrateMutation: () => false,
  });
  const newest = queries
    .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt)
    .slice(0, MOST_QUERIES)
    .map((query) => ({ ...query, state: { ...query.state, data: cutToFirstPage(query.state.data) } }));
  const marks = mapValues(queryMarks, (mark) => mark.getDefinitions());
  const kept: Kept = { version: getCodeVersion(), marks, queries: newest, mutations: [] };
  userStorage.set(STORAGE_KEY, JSON.stringify(kept));
}

const saveSoon = debounce(save, SAVE_AFTER_MS);
// Who leaves sooner finds it all the same.
AppState.addEventListener("change", () => saveSoon.flush());
let stop = () => {};

/** Brings back what the signed-in person saw last, and keeps it from now on. */
export function openKeptQueries() {
  const kept = jsonParseSafely<Partial<Kept>>(userStorage.getString(STORAGE_KEY));
  if (kept.version === getCodeVersion()) {
    hydrate(rootQueryClient, kept);
    // The code that defines a query may be loaded later than its answer is brought back, and kept again.
    for (const [name, mark] of Object.entries(queryMarks)) mark.add(...(kept.marks?.[name as Mark] ?? []));
  }
  stop();
  stop = rootQueryClient.getQueryCache().subscribe((event) => {
    if (event.type === "updated" && event.action.type === "success" && isKept(event.query)) saveSoon();
  });
}

/** For a sign-out, while the person's storage is still open. */
export function forgetKeptQueries() {
  stop();
  saveSoon.cancel();
  userStorage.set(STORAGE_KEY, "");
}
