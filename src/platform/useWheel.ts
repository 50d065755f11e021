import type { RefObject } from "react";

export type Turn = { x: number; y: number; delta: number };

/** Phones have no wheel. */
export function useWheel(_ref: RefObject<unknown>, _onTurn: (turn: Turn) => void) {}
