import type { QueryClient } from "@tanstack/react-query";
import { uniqBy } from "es-toolkit/array/uniqBy";
import type { AnyHomeSection, RecentCharacterChat, RecentStoryChat } from "@/features/home/records";
import type { HomeQuery } from "./api/getGenreNavigations";
import { homeQueryKeys } from "./homeQueryKeys";

type Chat = (RecentStoryChat | RecentCharacterChat) & { messagedAt?: string };
type Row = Extract<AnyHomeSection, { type: "RecentChatCarousel" }>;
type Page = { sections: AnyHomeSection[] };

const MOST_CHATS = 10;

/** A work with several chats is shown by its latest. */
const getWorkId = (chat: Chat) => ("story" in chat ? chat.story : chat.character)._id;

/**
 * A home begins with the latest chats. After a visit to one, or when some were deleted, only this row is asked for
 * again: the page around it is large, and still good.
 */
export async function reloadRecentChats(
  client: QueryClient,
  { home, visitedId, ask }: { home: HomeQuery["home"]; visitedId?: string; ask: () => Promise<Chat[]> },
) {
  const pages = client
    .getQueryCache()
    .findAll({ queryKey: homeQueryKeys.getHomePage._def })
    .filter(({ queryKey, state }) => queryKey.includes(home) && state.data);
  if (pages.length === 0) return;
  const chats = await ask().catch(() => undefined);
  if (!chats) return;
  const newest = chats.sort((a, b) => (b.messagedAt ?? "").localeCompare(a.messagedAt ?? ""));
  const isRow = (section: AnyHomeSection): section is Row => section.type === "RecentChatCarousel";
  const withRow = pages.filter(({ state }) => (state.data as Page).sections.some(isRow));
  // Somebody's first chat: where its row belongs only the server knows.
  if (withRow.length === 0 && visitedId)
    return client.invalidateQueries({ queryKey: homeQueryKeys.getHomePage._def });
  for (const page of withRow) {
    const { sections, ...rest } = page.state.data as Page;
    const renewed = sections.flatMap((section) => {
      if (!isRow(section)) return section;
      // The server leaves out what a reader doesn't want to meet there.
      const shown = [visitedId, ...((section.items ?? []) as Chat[]).map(({ _id }) => _id)];
      const listed = newest.filter(({ _id }) => shown.includes(_id));
      const items = uniqBy(listed, getWorkId).slice(0, MOST_CHATS);
      return items.length > 0 ? { ...section, items } : [];
    });
    page.setData({ ...rest, sections: renewed }, { updatedAt: page.state.dataUpdatedAt, manual: true });
  }
}
