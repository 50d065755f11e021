import { createPacedStream, type ReplayTuning } from "@/features/chat/pacedStream";
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";

/** Shared by all story chats: only one can be open. */
export const storyChatStream = createPacedStream();

export const { delegate: delegateToSpeedControlledStream, flush: flushEpisodeChatSpeedControlledStream } =
  storyChatStream;

/** Whether the server calculates the stats, after the whole text has been shown. */
export const useEpisodeChatDelayedParameterLoading = () => storyChatStream.useIsLastEvent("parameterLoading");

const DEFAULT_TUNING: ReplayTuning = { delayRatio: 1, slice: 4, maxDuration: 500 };

/** How smoothly answers grow, with the feature flag's changes. */
export function useStreamTuning(): ReplayTuning {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.STORY_CHAT_STREAM_DELAY);
  const tuning = enabled ? jsonParseSafely<Record<string, unknown>>(payload?.value) : {};
  const numbers = Object.entries(tuning).filter(([, value]) => typeof value === "number");
  return { ...DEFAULT_TUNING, ...Object.fromEntries(numbers) };
}
