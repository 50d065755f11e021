import { createPacedStream, type ReplayTuning } from "@/features/chat/pacedStream";
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";

/** One for all story chats: there is never more than one such room open. */
export const storyChatStream = createPacedStream();

export const { delegate: delegateToSpeedControlledStream, flush: flushEpisodeChatSpeedControlledStream } =
  storyChatStream;

/** The server works out the stats, and all text before that has been shown. */
export const useEpisodeChatDelayedParameterLoading = () => storyChatStream.useIsLastEvent("parameterLoading");

const DEFAULT: ReplayTuning = { delayRatio: 1, slice: 4, maxDuration: 500 };

/** How smoothly answers grow; operators may tune it. */
export function useStreamTuning(): ReplayTuning {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.STORY_CHAT_STREAM_DELAY);
  const tuning = enabled ? jsonParseSafely<Record<string, unknown>>(payload?.value) : {};
  const numbers = Object.entries(tuning).filter(([, value]) => typeof value === "number");
  return { ...DEFAULT, ...Object.fromEntries(numbers) };
}
