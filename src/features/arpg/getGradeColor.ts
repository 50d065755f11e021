import { getGradeTier } from "./getGradeTier";

const COLORS = { 1: "gray", 2: "green", 3: "blue", 4: "purple", 5: "red" } as const;

/** The badge's colour for an item's or a skill's grade. */
export const getGradeColor = (grade: number) => COLORS[getGradeTier(grade)];
