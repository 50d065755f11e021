/*
 * Defines an area that registers no routes and does nothing.
 */
import type { Area } from "../../core/Area";

export const reportRoutes: Area = () => {};
