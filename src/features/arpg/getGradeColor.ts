import { getGradeTier } from "./getGradeTier";

const COLORS = { 1: "gray", 2: "green", 3: "blue", 4: "purple", 5: "red" } as const;

/** Badge colour for the grade of an item or skill. */
export const getGradeColor = (grade: number) => COLORS[getGradeTier(grade)];
