import type { AppParamList } from "./routes";

type Name = keyof AppParamList;

/**
 * Screens that the stack holds once for each value of these params: opening one again returns to it. Another screen is
 * opened anew, because the one below may still hold what somebody was writing.
 */
const PARAMS: Partial<Record<Name, string[]>> = {
  BottomTabNavigator: [],
  CharacterChatScreen: ["characterId", "chatId"],
  EpisodeChatScreen: ["characterId", "chatId"],
  GuestChatRoomScreen: ["characterId"],
  GuestEpisodeChatRoomScreen: ["characterId"],
  LoginScreen: [],
  PartyChatScreen: ["userPartyChatId"],
};

export const hasScreenId = (name: string) => name in PARAMS;

/** For the navigators' `getId`. */
export function createGetScreenId(name: Name) {
  const ids = PARAMS[name];
  return ids && (({ params }: { params?: object }) => ids.map((id) => params?.[id as never] ?? "").join());
}
