import type { Area } from "../../core/Area";

export const onboardingRoutes: Area = () => {};
