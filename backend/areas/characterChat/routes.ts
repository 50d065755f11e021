import type { Area } from "../../core/Area";

export const characterChatRoutes: Area = () => {};
