import type { FanficInfo } from "@/features/content/records";
import type { ModerationInfo } from "@/features/myContent/records";
import type { World } from "../../world";

/** What moderators hold against a work, and what its author has sent in against that, once. */
type Sanction = {
  info?: ModerationInfo;
  answer?: { by: string; about: string; text: string; images: string[] };
};

/** All that holds for a work whatever its author writes. */
export type Bonds = {
  /** The series that it is a fan fiction of. */
  fanfic?: FanficInfo;
  /** Everybody has been able to find it before. */
  wasPublic?: boolean;
  /** The operators have moved it to sensitive content. */
  isConverted?: boolean;
  sanction?: Sanction;
};

/** By the work's id: they hold before it is registered, and after it was deleted. */
export function createBonds() {
  const all = new Map<string, Bonds>();
  const of = (workId: string): Bonds => all.get(workId) ?? {};
  return {
    of,
    add: (workId: string, bonds: Bonds) => void all.set(workId, { ...of(workId), ...bonds }),
  };
}

/** What is held against a work. Operators block one without a word of why. */
export function findSanction({ part, operator }: World, workId: string) {
  const { info, answer } = part(createBonds).of(workId).sanction ?? {};
  if (info) return { info, answer };
  if (!operator.state.blockedWorks.includes(workId)) return undefined;
  return { info: { moderationStatus: "standard", blockedType: "운영 정책" }, answer };
}
