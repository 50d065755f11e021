/*
 * Sends one analytics event when a message with a shortcut has been answered. The caller's ids for
 * character, chat and message are joined with the usage that describeShortcut worked out from the
 * text before sending.
 */
import { Analytics } from "@/services/analytics/Analytics";
import type { ShortcutUsage } from "./records";
import { mapShortcutSourceTypeToAnalytics, SHORTCUT_EVENT } from "./SHORTCUT_EVENT";

type Answer = { character_id: string; chat_id: string; feature_name: string; msg_id: string };

/** Tells of an answer to a shortcut. */
export function logShortcutDone(usage: ShortcutUsage | undefined, answer: Answer) {
  // describeShortcut gives undefined for a text without a usable chip, and then nothing is logged.
  if (!usage) return;
  Analytics.logEvent(SHORTCUT_EVENT.PROCESS_SHORTCUT_USE_DONE, {
    ...answer,
    has_natural_language: usage.hasNaturalLanguage,
    input_method: usage.inputMethod,
    is_pinned: usage.isPinned,
    service_detail: "chat",
    shortcut_id: usage.id,
    source_type: mapShortcutSourceTypeToAnalytics(usage.sourceType),
  });
}
