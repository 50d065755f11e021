import {
  type DehydratedState,
  dehydrate,
  hydrate,
  type InfiniteData,
  type Query,
} from "@tanstack/react-query";
import { debounce } from "es-toolkit/function/debounce";
import { jsonParseSafely } from "@/lib/value";
import { getCodeVersion } from "@/platform/codePush";
import { userStorage } from "@/services/storage/userStorage";
import { rootQueryClient } from "./rootQueryClient";

/** What people return to: it is on screen at the next start before the network answers. */
const KEPT = [
  "getGenreNavigations",
  "getHomePage",
  "getStoriesByResourceUrl",
  "getStory",
  "getChatRoomInfoV2",
  "getChatModelV3",
  "getChatMessageListV2",
];
const STORAGE_KEY = "kept-queries";
const MOST_QUERIES = 30;
const SAVE_AFTER_MS = 1000;

/** The code of another version may expect other records: it would stumble over these at every start. */
type Kept = DehydratedState & { version: string };

const isKept = ({ queryKey, state }: Query) =>
  state.status === "success" && queryKey.some((part) => KEPT.includes(part as string));

/** Of a long list its first page: the rest comes with scrolling. */
function shorten(data: unknown): unknown {
  const { pages, pageParams } = (data ?? {}) as Partial<InfiniteData<unknown>>;
  if (!pages || !pageParams) return data;
  return { pages: pages.slice(0, 1), pageParams: pageParams.slice(0, 1) };
}

function save() {
  const { queries } = dehydrate(rootQueryClient, {
    shouldDehydrateQuery: isKept,
    shouldDehydrateMutation: () => false,
  });
  const newest = queries
    .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt)
    .slice(0, MOST_QUERIES)
    .map((query) => ({ ...query, state: { ...query.state, data: shorten(query.state.data) } }));
  const kept: Kept = { version: getCodeVersion(), queries: newest, mutations: [] };
  userStorage.set(STORAGE_KEY, JSON.stringify(kept));
}

const saveSoon = debounce(save, SAVE_AFTER_MS);
let stop = () => {};

/** Brings back what the signed-in person saw last, and keeps it from now on. */
export function openKeptQueries() {
  const kept = jsonParseSafely<Partial<Kept>>(userStorage.getString(STORAGE_KEY));
  if (kept.version === getCodeVersion()) hydrate(rootQueryClient, kept);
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
