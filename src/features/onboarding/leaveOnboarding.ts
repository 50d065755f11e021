import { CommonActions, type NavigationState } from "@react-navigation/native";
import { leavePages } from "@/platform/leavePages";
import { freePassage } from "@/services/navigation/freePassage";
import type { AppParamList } from "@/services/navigation/routes";
import { rootNavigation } from "@/services/navigation/useRootNavigation";
import { ONBOARDING_ROUTES } from "./ONBOARDING_ROUTES";

const isStep = ({ name }: { name: string }) => ONBOARDING_ROUTES.includes(name);

type Next = {
  name: "OnboardingCharacterRecommendationScreen";
  params: AppParamList["OnboardingCharacterRecommendationScreen"];
};

/** Takes all steps off the stack at once, so that going back never leads into them again. */
export async function leaveOnboarding(next?: Next) {
  const { routes = [] } = rootNavigation.getState() ?? {};
  // The steps lie on top of each other.
  await leavePages(Math.max(0, routes.filter(isStep).length - 1));
  const state = rootNavigation.getState();
  if (!state) return;
  const kept = state.routes.filter((route) => !isStep(route));
  const all = next ? [...kept, next] : kept;
  const reset = CommonActions.reset({ ...state, index: all.length - 1, routes: all } as NavigationState);
  freePassage.take(() => rootNavigation.dispatch(reset));
}
