/*
 * Runs the preview of automatic organisation: it asks the server for one, loads the proposed
 * folders page by page and keeps track of which are expanded. startPreview moves the stage from
 * loading to the sheet, or back to idle when nothing is proposed or a request fails. The chats
 * inside a folder come from useProposedChats, which writes into the same preview state. Late pages
 * are matched by previewId, so they cannot end up in a newer preview.
 */
import { useRef, useState } from "react";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useToast } from "@/components/common/popups/useToast";
import { getAutoOrganizePreviewFolders } from "@/features/chatFolders/api/getAutoOrganizePreviewFolders";
import { postAutoOrganizePreview } from "@/features/chatFolders/api/postAutoOrganizePreview";
import { ChatFolderAnalytics } from "@/features/chatFolders/ChatFolderAnalytics";
import { countProposed } from "./countProposed";
import type { AutoOrganizePreview, AutoOrganizeStage } from "./records";
import { useProposedChats } from "./useProposedChats";

const PAGE_SIZE = 40;
const FAILURE = "자동 정리에 실패했어요. 잠시 후 다시 시도해주세요.";

/** What automatic organisation would do, page by page. The last preview stays until the next one takes its place. */
export function useAutoOrganizePreview({ setStage }: { setStage: (stage: AutoOrganizeStage) => void }) {
  const toast = useToast();
  const [preview, setPreview] = useState<AutoOrganizePreview | null>(null);
  const [expanded, setExpanded] = useState<Record<string, boolean>>({});
  /** Of which preview. */
  const [loadingMoreOf, setLoadingMoreOf] = useState<string>();
  // A ref changes at once, so a second loadMore before the next render is stopped too. It holds
  // the preview's id, so a page still loading for an old preview does not block a new one.
  const pageInFlight = useRef<string>(undefined);
  const { fetchStoryChats, loadMoreStoryChats } = useProposedChats(preview, setPreview);

  async function startPreview() {
    setStage("loading-preview");
    void LoadingOverlayView.show({});
    try {
      const { previewId } = await postAutoOrganizePreview();
      const { folders = [], nextCursor = null } = await getAutoOrganizePreviewFolders({
        limit: PAGE_SIZE,
        previewId,
      });
      // Returns before setPreview, so an earlier preview stays as it was.
      if (!folders.length) {
        setStage("idle");
        toast({ title: "정리할 수 있는 채팅방이 없어요" });
        return;
      }
      ChatFolderAnalytics.logEvent("imp_folder_auto_organize_preview_modal", countProposed(folders));
      // The expanded rows belonged to the previous preview, so they are closed before the new one
      // is shown.
      setExpanded({});
      setPreview({ previewId, items: folders, nextCursor, chatsByStory: {} });
      setStage("sheet");
    } catch {
      setStage("idle");
      toast({ title: FAILURE });
    } finally {
      // Runs after the early return and after a failure as well, so the overlay never outlives the
      // request.
      void LoadingOverlayView.hide();
    }
  }

  async function loadMore() {
    if (!preview?.nextCursor || pageInFlight.current === preview.previewId) return;
    const { previewId, nextCursor: cursor } = preview;
    pageInFlight.current = previewId;
    setLoadingMoreOf(previewId);
    try {
      const page = await getAutoOrganizePreviewFolders({ cursor, limit: PAGE_SIZE, previewId });
      // Builds on the current state, since chats may have been added to the preview while this
      // page was loading.
      setPreview((current) => {
        if (current?.previewId !== previewId) return current;
        const items = [...current.items, ...(page.folders ?? [])];
        return { ...current, items, nextCursor: page.nextCursor ?? null };
      });
    } catch {
      toast({ title: FAILURE });
    } finally {
      // By now a newer preview may have taken the mark for its own page, so it is cleared only if
      // it is still this one's.
      if (pageInFlight.current === previewId) pageInFlight.current = undefined;
      setLoadingMoreOf((current) => (current === previewId ? undefined : current));
    }
  }

  function toggleExpanded(storyId: string) {
    // The state after the press: a story without an entry counts as closed, so its first press
    // opens it.
    const isExpanded = !expanded[storyId];
    ChatFolderAnalytics.logClickFolderAutoOrganizePreviewExpandBtn({ tmpFolderId: storyId, isExpanded });
    // Loads only the first time, as fetchStoryChats skips a story that already has an entry.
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
