import type { Area } from "../../core/Area";

export const partyChatRoutes: Area = () => {};
