import type { Area } from "../../core/Area";

export const chatProfileRoutes: Area = () => {};
