import type { Need } from "./hearHarm";

/**
 * What is said to who may need help. Each text holds for anybody, whatever they have just said: it praises and
 * supposes nothing, and says who helps. Eight of a kind, so that none comes again too soon.
 */
export type HelpWords = {
  more: Record<Need, string[]>;
  /** Nobody has answered their call. */
  unreached: Record<Need, string[]>;
  /** Help has come, or is on its way; {number} is for who gets worse. */
  helped: string[];
  /** Added where a text doesn't say who helps with this, too. */
  besides: Record<Need, string[]>;
  /** How they get back to what they were at. */
  back: string;
  /** How they do so after pills or a cut. */
  unreal: string;
};
