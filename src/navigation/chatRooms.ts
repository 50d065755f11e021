/** Their code arrives together: what separate pieces share would be loaded at the start of the app. */
export { default as EpisodeChatScreen } from "@/screens/EpisodeChatScreen/EpisodeChatScreen";
export { default as GuestEpisodeChatRoomScreen } from "@/screens/GuestEpisodeChatRoomScreen/GuestEpisodeChatRoomScreen";
