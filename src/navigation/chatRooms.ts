/** They share nearly everything, so their code arrives together. */
export { default as EpisodeChatScreen } from "@/screens/EpisodeChatScreen/EpisodeChatScreen";
export { default as GuestEpisodeChatRoomScreen } from "@/screens/GuestEpisodeChatRoomScreen/GuestEpisodeChatRoomScreen";
