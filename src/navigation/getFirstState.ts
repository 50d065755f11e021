import type { InitialState } from "@react-navigation/native";
import { getPagePath } from "@/platform/pagePath";

/** In a browser a page's address may name a story chat: /episode-chat/<story>/<room>. */
export function getFirstState(): InitialState | undefined {
  const [, page, characterId, chatId] = getPagePath().split("/").map(decodeURIComponent);
  if (page !== "episode-chat" || !characterId) return undefined;
  const room = { name: "EpisodeChatScreen", params: { characterId, chatId } };
  return { index: 1, routes: [{ name: "BottomTabNavigator" }, room] };
}
