import type { Area } from "../../core/Area";

export const chatFolderRoutes: Area = () => {};
