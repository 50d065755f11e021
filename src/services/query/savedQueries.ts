/*
 * Carries marked queries from one app start to the next. Successful updates in the cache schedule
 * a debounced write to `userStorage`, and a restore puts that entry back into the same cache. The
 * single subscription and the pending write are module state, which restoring and deleting both
 * manage.
 */
import { type DehydratedState, dehydrate, hydrate, type Query } from "@tanstack/react-query";
import { debounce } from "es-toolkit/function/debounce";
import { AppState } from "react-native";
import { jsonParseSafely } from "@/lib/value";
import { getCodeVersion } from "@/platform/codePush";
import { userStorage } from "@/services/storage/storages";
import { cutToFirstPage } from "./pageEdits";
import { rootQueryClient } from "./rootQueryClient";

/** Another version of the app may expect other records. */
type SavedState = DehydratedState & { version: string };

const STORAGE_KEY = "kept-queries";
const MAX_QUERIES = 30;
const SAVE_DELAY_MS = 1000;

const isSaved = ({ meta, state }: Query) => state.status === "success" && meta?.isSaved === true;

function save() {
  const { queries } = dehydrate(rootQueryClient, {
    shouldDehydrateQuery: isSaved,
    shouldDehydrateMutation: () => false,
  });
  // Sorting before the cut drops the longest unchanged: of 32 queries, the two oldest go. The
  // copies leave the cache's own state objects untouched.
  const newest = queries
    .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt)
    .slice(0, MAX_QUERIES)
    .map((query) => ({ ...query, state: { ...query.state, data: cutToFirstPage(query.state.data) } }));
  const saved: SavedState = { version: getCodeVersion(), queries: newest, mutations: [] };
  userStorage.set(STORAGE_KEY, JSON.stringify(saved));
}

const debouncedSave = debounce(save, SAVE_DELAY_MS);
// Writes a pending save at once, as the app may be suspended before the delay is over.
AppState.addEventListener("change", () => debouncedSave.flush());
let unsubscribe = () => {};

/** Restores the user's saved queries and saves their changes from now on. */
export function restoreSavedQueries() {
  const saved = jsonParseSafely<Partial<SavedState>>(userStorage.getString(STORAGE_KEY));
  if (saved.version === getCodeVersion()) hydrate(rootQueryClient, saved);
  unsubscribe();
  // Replaces the earlier subscription, so repeated restores don't add listeners.
  unsubscribe = rootQueryClient.getQueryCache().subscribe((event) => {
    if (event.type === "updated" && event.action.type === "success" && isSaved(event.query)) debouncedSave();
  });
}

/** Call it before `userStorage` changes to the guest's entries. */
export function deleteSavedQueries() {
  // Both steps are needed: the first prevents new saves, the second drops one already scheduled,
  // which would otherwise write the cache back after the deletion.
  unsubscribe();
  debouncedSave.cancel();
  userStorage.set(STORAGE_KEY, "");
}
