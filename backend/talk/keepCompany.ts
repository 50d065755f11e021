import { type Care, isInDanger } from "./findCare";
import type { Need } from "./hearHarm";

/** What those say to who has cried for help who only write to them, and tell no story. */
export type CompanyWords = {
  /** Who helps. */
  harm: Record<Need, string[]>;
  /** Until they have gone on. */
  company: Record<"stay" | "unreached" | "help" | "safe" | "calm", string[]>;
};

/** The words that fit. `told` are all that were said so far, `offers` those that say who helps. */
export function keepCompany(
  { harm, company }: CompanyWords,
  care: Care,
  told: string[],
  offers = harm[care.kind],
): string[] {
  const { kind, step, isSafe } = care;
  if (step === "more") return harm[kind === "crisis" ? "danger" : "done"];
  if (step === "unreached" || step === "help" || step === "safe" || step === "calm") return company[step];
  if (step === "back") return company.calm;
  const isOffered = isSafe || told.some((text) => offers.includes(text));
  return step === "cry" || step === "worse" || isInDanger(care) || !isOffered ? harm[kind] : company.stay;
}
