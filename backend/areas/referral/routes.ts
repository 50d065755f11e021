import type { Area } from "../../core/Area";

export const referralRoutes: Area = () => {};
