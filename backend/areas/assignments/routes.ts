import type { Area } from "../../core/Area";

export const assignmentRoutes: Area = () => {};
