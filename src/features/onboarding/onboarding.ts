/*
 * Sends users without a profile into onboarding and clears its screens away afterwards.
 * useCheckUserProfile navigates to the first step or, once a profile is loaded, passes its details
 * to analytics and monitoring. leaveOnboarding works on the root navigation state: it first goes
 * back through the browser history, then replaces the stack.
 */
import { CommonActions, type NavigationState } from "@react-navigation/native";
import { useEffect } from "react";
import { useMyProfile } from "@/features/userProfile/myProfile";
import { useHasOnboarding } from "@/features/userProfile/queries";
import { goBackInHistory } from "@/platform/browserHistory";
import { rum } from "@/platform/monitoring";
import { Analytics } from "@/services/analytics/Analytics";
import { ApiInstance } from "@/services/http/ApiInstance";
import { isNotFound } from "@/services/http/errors";
import { bypassLeaveGuards } from "@/services/navigation/leaveGuards";
import type { AppParamList } from "@/services/navigation/routes";
import { rootNavigation, useRootNavigation } from "@/services/navigation/useRootNavigation";
import type { OnboardingReward, OnboardingSubmission } from "./records";

const ONBOARDING_ROUTES: string[] = [
  "OnboardingFirstScreen",
  "OnboardingSecondScreen",
  "OnboardingThirdScreen",
];

/** The index is the step number. */
export const STEP_NAME = ["", "chatNickname", "profile", "recommend"];
/**
 * Leaves out the empty entry at index 0: four entries give a last step of 3.
 */
export const MAX_STEP = STEP_NAME.length - 1;

export const postOnboarding = (body: OnboardingSubmission) =>
  ApiInstance.Tavio.post<OnboardingReward>("/profiles/onboarding", body);

const isOnboardingRoute = ({ name }: { name: string }) => ONBOARDING_ROUTES.includes(name);

type Next = {
  name: "OnboardingCharacterRecommendationScreen";
  params: AppParamList["OnboardingCharacterRecommendationScreen"];
};

/** Removes all onboarding screens from the stack, so that "back" never returns to them. */
export async function leaveOnboarding(next?: Next) {
  // There may be no navigation state yet; the empty list then leads to 0 steps back. With all
  // three steps on the stack it is 2, and Math.max keeps the number from falling to -1 when there
  // are none.
  const { routes = [] } = rootNavigation.getState() ?? {};
  // In browsers, also goes back through their history entries.
  await goBackInHistory(Math.max(0, routes.filter(isOnboardingRoute).length - 1));
  // Read again because going back may have changed the stack during the wait.
  const state = rootNavigation.getState();
  if (!state) return;
  const kept = state.routes.filter((route) => !isOnboardingRoute(route));
  const all = next ? [...kept, next] : kept;
  // The index must point at the last remaining route. From Home, first and second step, with next
  // given, the routes become Home and next, and the index 1.
  const reset = CommonActions.reset({ ...state, index: all.length - 1, routes: all } as NavigationState);
  // Without the bypass, a guard on leaving a screen could hold up the reset.
  bypassLeaveGuards(() => rootNavigation.dispatch(reset));
}

/** Loads the user's profile. Opens onboarding if there is none. */
export function useCheckUserProfile() {
  const hasOnboarding = useHasOnboarding();
  const { profile, error } = useMyProfile();
  const navigation = useRootNavigation();

  // Both comparisons are explicit because hasOnboarding may not be known yet, and then nobody is
  // sent to onboarding. Other errors than "not found" don't count as a missing profile either.
  const isNewcomer = hasOnboarding === false || (hasOnboarding === true && isNotFound(error));
  useEffect(() => {
    if (isNewcomer) navigation.navigate("OnboardingFirstScreen");
  }, [isNewcomer, navigation]);

  // A profile without a service gives an empty string, which leaves undefined to mean that no
  // profile is loaded.
  const service = profile && (profile.service ?? "");
  const profileId = profile?._id;
  useEffect(() => {
    if (service === undefined) return;
    Analytics.mergeGlobalProperties({ is_new_tavio_user: service === "tavio" });
    // The effect depends on two plain values, so a refetched profile with the same ones isn't
    // reported again.
    rum.addToUser({ profileId });
  }, [service, profileId]);
}
