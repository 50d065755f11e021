import type { Area } from "../../core/Area";

export const myContentRoutes: Area = () => {};
