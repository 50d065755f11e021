/*
 * Builds the event loggers of a comment thread. Each logger first awaits the thread's base
 * properties, then merges its own over them, so an event's own values win. Callers get nothing to
 * await, and an event may go out later than the action it records.
 */
import { useMemo } from "react";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import type { AttachedEndingCard, CommentController } from "./records";

/**
 * `ending_id` carries the card's `epilogueId`, not its `endingCardId`. Without a card all four are
 * left out.
 */
type EndingProps = {
  ending_grade?: string;
  ending_id?: string;
  ending_name?: string;
  is_epilogue_private?: boolean;
};
type WriteProps = EndingProps & { is_reply: boolean; write_type: "create" | "modify" };

/**
 * Spread last, so it replaces the base's values: a character's "single_character" and "comment"
 * become "donation" and "pebbit".
 */
const DONATION = { feature_name: "donation", service_detail: "pebbit" };

/** Event properties of an attached ending. */
export const getEndingProps = (card?: Partial<AttachedEndingCard>): EndingProps =>
  card
    ? {
        ending_grade: card.rarity,
        ending_id: card.epilogueId,
        ending_name: card.title,
        is_epilogue_private: card.isContentHidden,
      }
    : {};

function createLoggers(getBaseProps: CommentController["getAnalyticsBaseProps"]) {
  /** Logs nothing when the commented record fails to load. */
  const withBase = (log: (base: EventProperties) => void) => void getBaseProps().then(log, () => {});
  const log = (name: string, properties: EventProperties = {}) =>
    withBase((base) => Analytics.logEvent(name, { ...base, ...properties }));
  // Sends just the base properties named in `ids`, not the whole base. One that the thread lacks
  // becomes "", as `character_id` does for a feed.
  const track = (name: string, ids: string[], properties: EventProperties) =>
    withBase((base) =>
      AirbridgeController.trackEvent(name, undefined, {
        ...Object.fromEntries(ids.map((id) => [id, base[id] ?? ""])),
        ...properties,
      }),
    );

  return {
    logView: () => log("view_character_comment_page"),
    logSort: (props: { sort_type: string }) => log("click_character_comment_sort", props),
    logLike: (props: { is_cancel: boolean }) => log("click_character_comment_like_btn", props),
    logMeatball: (props: { is_on: boolean; is_owner: boolean }) =>
      log("click_character_comment_meatball_btn", props),
    logMeatballType: (props: { btn_type: "pin" | "edit" | "delete" | "complain" }) =>
      log("select_character_comment_meatball_type", props),
    logWrite: (props: WriteProps) => log("write_character_comment", props),
    // Goes to both services, but the ending's properties go to `Analytics` alone.
    logWriteDone({ is_reply, write_type, ...props }: WriteProps) {
      const name = "write_character_comment_done";
      log(name, { ...props, is_reply, write_type });
      track(name, ["character_id", "character_name", "creator_name"], { is_reply, write_type });
    },
    logDelete: (props: EndingProps & { is_owner: boolean; is_reply: boolean }) =>
      log("delete_character_comment", { ...props, write_type: "modify" }),
    logReplyMore: (props: EventProperties = {}) => log("click_character_comment_reply_more", props),
    logDonationBtn: (props: EventProperties = {}) => log("click_donation_btn", { ...props, ...DONATION }),
    logDonationModal: (props: { is_paid: boolean }) =>
      log("expose_donation_modal", { ...props, ...DONATION }),
    // Bypasses `log` to send only the two donation properties of the base instead of all of them.
    logDonationCount: ({ count }: { count: number | "MAX" }) =>
      withBase(({ donation_type, donation_user_id }) =>
        Analytics.logEvent("click_donation_count_btn", {
          count,
          donation_type,
          donation_user_id,
          ...DONATION,
        }),
      ),
    logDonationRecharge: () => log("click_donation_recharge_btn", DONATION),
    // The tracker also gets `character_category`, which only stories supply; for characters and
    // feeds it is "".
    logDonationDone({ donation_count }: { donation_count: number }) {
      const name = "done_character_donation";
      log(name, { donation_count });
      track(name, ["character_category", "character_id", "character_name", "creator_name"], {
        donation_count,
      });
    },
  };
}

/**
 * Derived from the loggers, so a new one needs no second declaration.
 */
export type CommentAnalytics = ReturnType<typeof createLoggers>;

/** The events of a thread. Each waits until the commented record has loaded. */
export const useCommentAnalytics = (
  getBaseProps: CommentController["getAnalyticsBaseProps"],
): CommentAnalytics => useMemo(() => createLoggers(getBaseProps), [getBaseProps]);
