/*
 * Loads the chats of proposed folders on demand and writes them into the preview state its caller
 * owns. Both returned functions decide from the rendered preview whether a request is needed, and
 * load sends it and adds the result. A ref of running requests catches repeated calls that come
 * before the next render.
 */
import { type Dispatch, type SetStateAction, useRef } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { getAutoOrganizePreviewChats } from "@/features/chatFolders/api/getAutoOrganizePreviewChats";
import type { AutoOrganizePreview, ProposedChats } from "./records";

const PAGE_SIZE = 40;

type Preview = AutoOrganizePreview | null;
const EMPTY: ProposedChats = { items: [], loading: false, nextCursor: null };

/** Loads the chats of proposed folders, each page once. What comes for an older preview is dropped. */
export function useProposedChats(preview: Preview, setPreview: Dispatch<SetStateAction<Preview>>) {
  const toast = useToast();
  const inFlight = useRef(new Set<string>());

  async function load({ previewId }: AutoOrganizePreview, storyId: string, cursor?: string) {
    // Edits one story's entry in the current preview, starting from EMPTY if there is none, and
    // leaves the other stories alone.
    const change = (edit: (chats: ProposedChats) => ProposedChats) =>
      setPreview((current) => {
        if (current?.previewId !== previewId) return current;
        const chats = edit(current.chatsByStory[storyId] ?? EMPTY);
        return { ...current, chatsByStory: { ...current.chatsByStory, [storyId]: chats } };
      });
    // The cursor is not part of the key, so a story has at most one page on its way and pages are
    // added in order.
    const request = `${previewId} ${storyId}`;
    if (inFlight.current.has(request)) return;
    inFlight.current.add(request);
    // This creates the story's entry, which keeps fetchStoryChats from asking again.
    change((chats) => ({ ...chats, loading: true }));
    try {
      const page = await getAutoOrganizePreviewChats({ previewId, storyId, limit: PAGE_SIZE, cursor });
      change(({ items }) => ({
        items: [...items, ...page.chats],
        loading: false,
        nextCursor: page.nextCursor,
      }));
    } catch {
      // Items and cursor stay as they were, so a later page that failed can be asked for again.
      change((chats) => ({ ...chats, loading: false }));
      toast({ title: "채팅방을 불러오지 못했어요. 잠시 후 다시 시도해주세요." });
    } finally {
      inFlight.current.delete(request);
    }
  }

  return {
    fetchStoryChats(storyId: string) {
      if (preview && !preview.chatsByStory[storyId]) void load(preview, storyId);
    },
    loadMoreStoryChats(storyId: string) {
      const chats = preview?.chatsByStory[storyId];
      // A null cursor means there is no further page.
      if (preview && chats?.nextCursor && !chats.loading) void load(preview, storyId, chats.nextCursor);
    },
  };
}
