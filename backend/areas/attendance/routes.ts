/*
 * Exports an area that registers no routes when it is called.
 */
import type { Area } from "../../core/Area";

export const attendanceRoutes: Area = () => {};
