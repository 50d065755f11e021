import type { Need } from "./hearHarm";

/**
 * What is said to who may need help. Each text holds for anybody, whatever they have just said: it praises and
 * supposes nothing, and says who helps. Eight of a kind, so that none comes again too soon.
 */
export type HelpWords = {
  more: Record<Need, string[]>;
  /** Nobody has answered their call. */
  unreached: Record<Need, string[]>;
  /** Help has come, or is on its way. Who gets worse needs 119 again, who is attacked 112. */
  helped: string[];
  /** Added where a text doesn't say who helps with this, too. */
  besides: Record<Need, string[]>;
};
