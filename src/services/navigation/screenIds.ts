import type { AppParamList } from "./routes";

type Name = keyof AppParamList;

/**
 * Screens that are in the stack only once for the same values of these params: navigating to one again returns to it.
 * Other screens are pushed, because the existing one may contain a draft.
 */
const ID_PARAMS: Partial<Record<Name, string[]>> = {
  BottomTabNavigator: [],
  CharacterChatScreen: ["characterId", "chatId"],
  EpisodeChatScreen: ["characterId", "chatId"],
  GuestChatRoomScreen: ["characterId"],
  GuestEpisodeChatRoomScreen: ["characterId"],
  LoginScreen: [],
  PartyChatScreen: ["userPartyChatId"],
};

export const hasScreenId = (name: string) => name in ID_PARAMS;

/** Creates a screen's `getId` option. */
export function createGetScreenId(name: Name) {
  const ids = ID_PARAMS[name];
  return ids && (({ params }: { params?: object }) => ids.map((id) => params?.[id as never] ?? "").join());
}
