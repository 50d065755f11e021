/*
 * Describes one selectable rating: its number, its label and its icon.
 */
import type { ReactElement } from "react";

export type SatisfactionRate = { value: number; label: string; icon: ReactElement };
