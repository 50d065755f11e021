import { createPacedStream } from "@/features/chat/pacedStream";

/** One for all story chats: there is never more than one such room open. */
export const storyChatStream = createPacedStream();

export const { delegate: delegateToSpeedControlledStream, flush: flushEpisodeChatSpeedControlledStream } =
  storyChatStream;

/** The server works out the stats, and all text before that has been shown. */
export const useEpisodeChatDelayedParameterLoading = () => storyChatStream.useIsLastEvent("parameterLoading");
