/** Both screens share most of their code, so they are one chunk. */
export { default as EpisodeChatScreen } from "@/screens/EpisodeChatScreen/EpisodeChatScreen";
export { default as GuestEpisodeChatRoomScreen } from "@/screens/GuestEpisodeChatRoomScreen/GuestEpisodeChatRoomScreen";
