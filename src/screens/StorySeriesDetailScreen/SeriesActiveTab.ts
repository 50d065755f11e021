const TABS = ["original", "fanfic", "worldview"] as const;

/** The series' own stories, those that others wrote on it, and what is told of its world. */
export type SeriesActiveTab = (typeof TABS)[number];

export const isSeriesActiveTab = (value: string): value is SeriesActiveTab =>
  (TABS as readonly string[]).includes(value);
