/*
 * Gathers the state and actions of the assignment screen in one hook: two paged lists, the
 * successful badges, the user's representative badge and the claiming of rewards. The handlers log
 * an event first and then either open the badge sheet or start a request. The sheet receives the
 * functions that set and remove the representative badge, so a choice made there comes back to
 * this hook and ends in a profile patch. `receivingId` is the state that ties a claim to the
 * screen: it is set before the request and cleared after it, whatever the outcome.
 */
import dayjs from "dayjs";
import { useState } from "react";
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import { useCustomerFeedbackBottomSheet } from "@/components/rewards/CustomerFeedbackBottomSheet";
import {
  getAssignment,
  useGetSuccessfulAssignments,
  useInfiniteAssignments,
  usePostAssignmentPebbit,
} from "@/features/assignments/assignments";
import type { Assignment } from "@/features/assignments/records";
import { usePatchProfile, useUserProfileStore } from "@/features/userProfile/myProfile";
import { Analytics } from "@/services/analytics/Analytics";
import { BadgeBottomSheet, type BadgeBottomSheetProps } from "./BadgeBottomSheet";

type BadgeTexts = Pick<Assignment, "title" | "description">;

export const createAssignmentLog = (screenName: string) => {
  // These fields are spread last in the badge events. `pressRepresentative` spreads them first,
  // because it replaces `service_detail` with its own value.
  const common = { feature_name: "assignment", screen_name: screenName, service_detail: "my_page" };
  const describe = (badge?: BadgeTexts | null) => ({ title: badge?.title, description: badge?.description });
  return {
    viewPage: () => Analytics.logEvent("view_assignment_page", common),
    pressReward: (badge: BadgeTexts) =>
      Analytics.logEvent("click_assignment_reward_btn", { ...describe(badge), ...common }),
    pressBadge: (badge: BadgeTexts) =>
      Analytics.logEvent("click_assignment_badge", { ...describe(badge), ...common }),
    pressRepresentative: () =>
      Analytics.logEvent("click_assignment_title_add_btn", { ...common, service_detail: "pebbit" }),
    setRepresentative: (badge: BadgeTexts) =>
      Analytics.logEvent("click_assignment_title_badge_set", { ...describe(badge), ...common }),
    unsetRepresentative: (badge?: BadgeTexts | null) =>
      Analytics.logEvent("click_assignment_title_badge_unset", { ...describe(badge), ...common }),
  };
};

/** Pairs of neighbours. An odd last item stays alone. */
const groupData = <Item,>(items: Item[]): Item[][] =>
  items.flatMap((_, index) => (index % 2 === 0 ? [items.slice(index, index + 2)] : []));

export function useAssignment(screenName: string) {
  const challenging = useInfiniteAssignments("challenging");
  const success = useInfiniteAssignments("success");
  const { successBadge, isLoading: successBadgeLoading } = useGetSuccessfulAssignments();
  const userProfile = useUserProfileStore((state) => state.userProfile);
  const { mutateAsync: claim } = usePostAssignmentPebbit();
  const { mutate: patchProfile } = usePatchProfile();
  const { show, hide } = useVelvikBottomSheet();
  const { showCustomerFeedbackBottomSheet } = useCustomerFeedbackBottomSheet();
  // Undefined means that no claim is running. An empty string still counts as running, which
  // matters for items without an id.
  const [receivingId, setReceivingId] = useState<string>();
  const log = createAssignmentLog(screenName);

  // Passing null clears the representative badge. Nothing is sent until the user's profile is in
  // the store, because the patch needs its id.
  const setRepresentativeBadge = (representativeAssignmentType: string | null) => {
    if (userProfile) patchProfile({ profileId: userProfile._id, params: { representativeAssignmentType } });
  };
  // The event is logged even for a badge without a type, but such a badge causes no patch, since
  // the type is what the profile stores.
  function settingRepresentativeBadge(badge: Assignment) {
    log.setRepresentative(badge);
    if (badge.type) setRepresentativeBadge(badge.type);
  }
  // The event describes the badge in the current profile. If there is none, its title and
  // description are undefined.
  function removeRepresentativeBadge() {
    log.unsetRepresentative(userProfile?.representativeBadge);
    setRepresentativeBadge(null);
  }
  // Callers choose the sheet's variant through `name` and supply the badge. The close, set and
  // remove handlers are added after the spread, so they are the same for each variant.
  const showBadge = (props: Pick<BadgeBottomSheetProps, "name" | "badge" | "expiredAt" | "onShowFeedback">) =>
    show({
      Component: (
        <BadgeBottomSheet
          {...props}
          onClose={hide}
          settingRepresentativeBadge={settingRepresentativeBadge}
          removeRepresentativeBadge={removeRepresentativeBadge}
        />
      ),
    });

  // Claims the reward, loads the badge again and shows it in the congratulation sheet. A press
  // without an item, or during another claim, does nothing. If the claim fails, no sheet opens.
  async function onPressReceiveButton(item?: Assignment) {
    if (!item || receivingId !== undefined) return;
    log.pressReward(item);
    // The fallback must not be undefined, or the guard above would let a second claim start while
    // an item without an id is being claimed.
    setReceivingId(item._id ?? "");
    try {
      // An empty response becomes `{}`, so the destructuring can't throw and `cash` is just
      // undefined. The sheet then gets no expiry date.
      const { cash } = (await claim({ type: item.type ?? "" })) ?? {};
      // Without an id the badge can't be loaded, so the claim ends here without a sheet. The
      // `finally` block still runs on this return.
      if (!item._id) return;
      // The claim has succeeded, so fall back to the item from the list.
      const badge = await getAssignment({ assignmentId: item._id }).catch(() => item);
      showBadge({
        name: "character_congratulate_badge_receive",
        badge,
        expiredAt: cash?.expiredAt && dayjs(cash.expiredAt).format("YYYY.MM.DD"),
        onShowFeedback: showCustomerFeedbackBottomSheet,
      });
    } catch {
      // `usePostAssignmentPebbit` has shown the error.
    } finally {
      // This runs after success, failure and the early return alike. Otherwise `receivingId` would
      // stay set and block later claims.
      setReceivingId(undefined);
    }
  }

  return {
    challengingAssignments: challenging.assignments,
    isLoading: challenging.isLoading,
    hasNextChallengingPage: challenging.hasNextPage,
    fetchNextChallengingPage: challenging.fetchNextPage,
    challengingFailure: challenging.failure,
    // One retry covers both lists, but the success list is asked again only if it has failed too.
    // `retrySuccess` retries that list alone.
    retryChallenging() {
      challenging.retry();
      if (success.failure) success.retry();
    },
    successAssignments: success.assignments,
    hasNextSuccessPage: success.hasNextPage,
    fetchNextSuccessPage: success.fetchNextPage,
    successFailure: success.failure,
    retrySuccess: success.retry,
    successAssignmentsLength: success.assignments.length,
    groupedSuccessAssignments: groupData(success.assignments),
    successBadge,
    successBadgeLoading,
    representativeBadge: userProfile?.representativeBadge,
    /** The badge whose reward is being claimed. */
    receivingId,
    onPressReceiveButton,
    onPressSuccessBadge(badge?: Assignment) {
      if (!badge) return;
      log.pressBadge(badge);
      showBadge({ name: "character_representative_badge_setting", badge });
    },
    onPressRepresentativeBadge(badge?: Assignment) {
      if (!badge) return;
      log.pressRepresentative();
      showBadge({ name: "character_representative_badge_remove", badge });
    },
    settingRepresentativeBadge,
    removeRepresentativeBadge,
  };
}

export type AssignmentState = ReturnType<typeof useAssignment>;
