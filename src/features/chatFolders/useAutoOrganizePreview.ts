/*
 * Requests an auto-organize preview and loads its suggested folders page by page, and the chats of
 * a folder when it is expanded. All of it lives in one preview state, which both hooks here
 * update. Every request remembers the preview id it was made for, so a late response can't mix
 * into a newer preview. The caller owns the stage and passes in its setter.
 */
import { sumBy } from "es-toolkit/math/sumBy";
import { type Dispatch, type SetStateAction, useRef, useState } from "react";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useToast } from "@/components/common/popups/useToast";
import type { EpisodeChatRoomListItem } from "@/features/storyChat/records";
import { getAutoOrganizePreviewChats, getAutoOrganizePreviewFolders, postAutoOrganizePreview } from "./api";
import { ChatFolderAnalytics } from "./ChatFolderAnalytics";
import type { ProposedFolder } from "./records";

/** Loaded chats of one suggested folder. */
export type ProposedChats = { items: EpisodeChatRoomListItem[]; loading: boolean; nextCursor: string | null };

type AutoOrganizePreview = {
  previewId: string;
  items: ProposedFolder[];
  nextCursor: string | null;
  /** By story id; an entry exists once its chats were requested. */
  chatsByStory: Record<string, ProposedChats>;
};

export type AutoOrganizeStage = "idle" | "loading-preview" | "sheet" | "applying";

type Preview = AutoOrganizePreview | null;
const EMPTY: ProposedChats = { items: [], loading: false, nextCursor: null };

/** Loads each page of a suggested folder's chats once. Ignores responses for an older preview. */
function useProposedChats(preview: Preview, setPreview: Dispatch<SetStateAction<Preview>>) {
  const toast = useToast();
  // A ref changes at once, whereas the loading flag in state is seen only after the next render;
  // two quick calls are told apart here.
  const inFlight = useRef(new Set<string>());

  async function load({ previewId }: AutoOrganizePreview, storyId: string, cursor?: string) {
    // Edits one story's entry on the latest state, not on the preview of the render that started
    // the request. Stories loading at the same time therefore don't overwrite each other's chats.
    const change = (edit: (chats: ProposedChats) => ProposedChats) =>
      setPreview((current) => {
        // Returning the same object leaves the state as it is.
        if (current?.previewId !== previewId) return current;
        const chats = edit(current.chatsByStory[storyId] ?? EMPTY);
        return { ...current, chatsByStory: { ...current.chatsByStory, [storyId]: chats } };
      });
    // The cursor isn't part of the key, so one story loads one page at a time.
    const request = `${previewId} ${storyId}`;
    if (inFlight.current.has(request)) return;
    inFlight.current.add(request);
    change((chats) => ({ ...chats, loading: true }));
    try {
      // Without a cursor this asks for the first page; later pages are appended to what is there.
      const page = await getAutoOrganizePreviewChats({ previewId, storyId, limit: PAGE_SIZE, cursor });
      change(({ items }) => ({
        items: [...items, ...page.chats],
        loading: false,
        nextCursor: page.nextCursor,
      }));
    } catch {
      // Keeps the items and the cursor, so after a failed later page the same page can be asked
      // for again.
      change((chats) => ({ ...chats, loading: false }));
      toast({ title: "채팅방을 불러오지 못했어요. 잠시 후 다시 시도해주세요." });
    } finally {
      inFlight.current.delete(request);
    }
  }

  return {
    fetchStoryChats(storyId: string) {
      // An entry in chatsByStory means the first page was already requested; reopening a folder
      // sends nothing.
      if (preview && !preview.chatsByStory[storyId]) void load(preview, storyId);
    },
    loadMoreStoryChats(storyId: string) {
      const chats = preview?.chatsByStory[storyId];
      // Stops at the last page, where nextCursor is null, and while a page is loading.
      if (preview && chats?.nextCursor && !chats.loading) void load(preview, storyId, chats.nextCursor);
    },
  };
}

/**
 * A folder without chatCount adds 0: folders with 5 chats and with none given make chat_count 5
 * and folder_count 2.
 */
export const getProposedCounts = (folders: ProposedFolder[]) => ({
  chat_count: sumBy(folders, ({ chatCount = 0 }) => chatCount),
  folder_count: folders.length,
});

const PAGE_SIZE = 40;
const FAILURE = "자동 정리에 실패했어요. 잠시 후 다시 시도해주세요.";

/** Loads the preview of auto-organize page by page. */
export function useAutoOrganizePreview({ setStage }: { setStage: (stage: AutoOrganizeStage) => void }) {
  const toast = useToast();
  const [preview, setPreview] = useState<AutoOrganizePreview | null>(null);
  const [expanded, setExpanded] = useState<Record<string, boolean>>({});
  /** Id of the preview whose next page is loading. */
  const [loadingMoreOf, setLoadingMoreOf] = useState<string>();
  // Holds a preview id, not a plain flag, so a slow page of an old preview doesn't block loading
  // in a new one.
  const pageInFlight = useRef<string>(undefined);
  const { fetchStoryChats, loadMoreStoryChats } = useProposedChats(preview, setPreview);

  async function startPreview() {
    setStage("loading-preview");
    void LoadingOverlayView.show({});
    try {
      // Two steps: the server first creates the preview, then its id is used to read the first
      // page of folders.
      const { previewId } = await postAutoOrganizePreview();
      const { folders = [], nextCursor = null } = await getAutoOrganizePreviewFolders({
        limit: PAGE_SIZE,
        previewId,
      });
      // No suggestions is a normal result: the sheet never opens, and the preview from an earlier
      // run stays unchanged.
      if (!folders.length) {
        setStage("idle");
        toast({ title: "정리할 수 있는 채팅방이 없어요" });
        return;
      }
      ChatFolderAnalytics.logEvent("imp_folder_auto_organize_preview_modal", getProposedCounts(folders));
      // Expansion is kept by story id and the same story may be suggested again, so it is cleared
      // for the new preview.
      setExpanded({});
      setPreview({ previewId, items: folders, nextCursor, chatsByStory: {} });
      setStage("sheet");
    } catch {
      setStage("idle");
      toast({ title: FAILURE });
    } finally {
      // Runs on success, failure and the early return, so the overlay goes away in each case.
      void LoadingOverlayView.hide();
    }
  }

  async function loadMore() {
    // The end of the list can be reached several times before the next render; the ref lets only
    // the first call through.
    if (!preview?.nextCursor || pageInFlight.current === preview.previewId) return;
    const { previewId, nextCursor: cursor } = preview;
    pageInFlight.current = previewId;
    setLoadingMoreOf(previewId);
    try {
      const page = await getAutoOrganizePreviewFolders({ cursor, limit: PAGE_SIZE, previewId });
      setPreview((current) => {
        // A newer preview may have replaced this one during the request; its items must not be
        // mixed.
        if (current?.previewId !== previewId) return current;
        const items = [...current.items, ...(page.folders ?? [])];
        return { ...current, items, nextCursor: page.nextCursor ?? null };
      });
    } catch {
      toast({ title: FAILURE });
    } finally {
      // Clears only its own mark. If preview B began loading a page while A's was pending, A's end
      // leaves B's mark in place.
      if (pageInFlight.current === previewId) pageInFlight.current = undefined;
      setLoadingMoreOf((current) => (current === previewId ? undefined : current));
    }
  }

  function toggleExpanded(storyId: string) {
    // A story that was never toggled has no entry, so its first toggle expands it and loads its
    // chats. Collapsing requests nothing.
    const isExpanded = !expanded[storyId];
    ChatFolderAnalytics.logClickFolderAutoOrganizePreviewExpandBtn({ tmpFolderId: storyId, isExpanded });
    if (isExpanded) fetchStoryChats(storyId);
    setExpanded({ ...expanded, [storyId]: isExpanded });
  }

  return {
    preview,
    expanded,
    isLoadingMore: preview !== null && loadingMoreOf === preview.previewId,
    startPreview,
    loadMore,
    fetchStoryChats,
    loadMoreStoryChats,
    toggleExpanded,
  };
}
