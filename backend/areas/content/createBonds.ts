import { pick } from "es-toolkit";
import type { FanficInfo } from "@/features/content/records";
import type { ModerationInfo } from "@/features/myContent/records";
import type { World } from "../../world";
import type { StoredStory } from "./catalogue";
import type { StoredCharacter } from "./createCharacters";

/** What moderators hold against a work, and what its author has sent in against that, once. */
type Sanction = {
  info?: ModerationInfo;
  answer?: { by: string; about: string; text: string; images: string[] };
};

/** All that holds for a work whatever its author writes. */
export type Bonds = {
  /** The work whose words it goes on from. */
  sourceId?: string;
  /** The series that it is a fan fiction of. */
  fanfic?: FanficInfo;
  /** Everybody has been able to find it before. */
  wasPublic?: boolean;
  /** The operators have moved it to sensitive content. */
  isConverted?: boolean;
  sanction?: Sanction;
  /** Nobody may play it until it is released. */
  isBlocked?: boolean;
  isCommentBlocked?: boolean;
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

/** Also what a registered work tells by itself. */
function findBonds({ part, catalogue: { stories, characters } }: World, workId: string): Bonds {
  const bonds = part(createBonds).of(workId);
  const story = stories.get(workId);
  const work = story ?? characters.get(workId);
  if (!work) return bonds;
  return {
    ...bonds,
    // Each work needs its author's consent anew.
    fanfic: story && pick(story.fanfic, ["isFanfic", "sourceSeriesId"]),
    isBlocked: bonds.isBlocked || work.status === "blocked",
    isCommentBlocked: work.isCommentBlocked,
  };
}

/** What goes on from a work's words is bound as it was. What has happened to the work itself stays with it. */
export function passOnBonds(world: World, from: string, to: string) {
  const { wasPublic, sanction, ...bonds } = findBonds(world, from);
  world.part(createBonds).add(to, {
    ...bonds,
    sourceId: from,
    // Its author may answer for the new work, too.
    sanction: sanction && { info: sanction.info },
  });
  const { blockedWorks } = world.operator.state;
  if (blockedWorks.includes(from)) world.operator.set({ blockedWorks: [...blockedWorks, to] });
}

/** The works whose words one goes on from, the latest first. */
export function findSources(world: World, workId: string): (StoredStory | StoredCharacter)[] {
  const { sourceId } = world.part(createBonds).of(workId);
  if (sourceId === undefined) return [];
  const { stories, characters } = world.catalogue;
  const source = stories.get(sourceId) ?? characters.get(sourceId);
  return [...(source ? [source] : []), ...findSources(world, sourceId)];
}
