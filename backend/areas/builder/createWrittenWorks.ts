import type { WorkText } from "./WorkText";

/** The texts that published works are told from, by the work's id. */
export const createWrittenWorks = () => new Map<string, WorkText>();
