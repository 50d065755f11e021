/*
 * Decides whether a chat gets the stats strip, and asks for the parameters only where the chat
 * says it has them.
 */
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useGetEpisodeChatParameters } from "@/features/storyChat/queries";
import { EpisodeChatParameters } from "./EpisodeChatParameters";

/** The strip with the story's status parameters, for stories that have some. */
export function EpisodeChatParametersIfExist() {
  const { chatId, hasParameters } = useEpisodeChatDataState();
  const { data } = useGetEpisodeChatParameters(chatId, { enabled: hasParameters });
  // Stats that are still loading, absent or empty all end here, so the strip can rely on at least
  // one.
  if (!hasParameters || !Array.isArray(data?.stats) || data.stats.length === 0) return null;
  return <EpisodeChatParameters chatId={chatId} parameters={data.stats} />;
}
