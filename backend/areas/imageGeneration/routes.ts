import type { Area } from "../../core/Area";

export const imageGenerationRoutes: Area = () => {};
