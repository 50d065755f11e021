import type { Area } from "../../core/Area";

export const blockRoutes: Area = () => {};
