import type { FanficInfo } from "@/features/content/records";
import type { ModerationInfo } from "@/features/myContent/records";
import type { World } from "../../world";

type Sanction = {
  info?: ModerationInfo;
  /** One per sanction. */
  appeal?: { by: string; about: string; text: string; images: string[] };
};

/** Facts about a work that its author can't edit. */
export type WorkRestrictions = {
  fanfic?: FanficInfo;
  /** Has been public at least once. */
  wasPublic?: boolean;
  /** Operators marked it as sensitive content. */
  isConverted?: boolean;
  sanction?: Sanction;
};

/** Restrictions by work id. They exist before the work is published and after it is deleted. */
export function createWorkRestrictions() {
  const all = new Map<string, WorkRestrictions>();
  const of = (workId: string): WorkRestrictions => all.get(workId) ?? {};
  return {
    of,
    add: (workId: string, restrictions: WorkRestrictions) =>
      void all.set(workId, { ...of(workId), ...restrictions }),
  };
}

/** The sanction on a work. Blocks set on the operator's page have no stored reason. */
export function findSanction({ part, operator }: World, workId: string) {
  const { info, appeal } = part(createWorkRestrictions).of(workId).sanction ?? {};
  if (info) return { info, appeal };
  if (!operator.state.blockedWorks.includes(workId)) return undefined;
  return { info: { moderationStatus: "standard", blockedType: "운영 정책" }, appeal };
}
