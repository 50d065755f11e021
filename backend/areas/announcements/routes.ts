/*
 * Provides an announcement area that registers no routes.
 */
import type { Area } from "../../core/Area";

export const announcementRoutes: Area = () => {};
