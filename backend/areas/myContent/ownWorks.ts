/*
 * Collects the works that belong to an account and turns each into the entry its author sees.
 * Stories and characters are read from the catalogue as one list, and the presence of a `fanfic`
 * key tells them apart wherever the two need different treatment. An entry starts from the search
 * item and is then extended with the owner's fields, the restrictions and any sanction.
 */
import type { MyContentItem } from "@/features/myContent/records";
import type { ContentCategory } from "@/lib/contentCategory";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { presentCharacter, presentStory } from "../content/present";
import { createWorkRestrictions, findSanction } from "../content/workRestrictions";
import { toSearchItem } from "../search/findWorks";

type StoredWork = StoredStory | StoredCharacter;

/**
 * The key counts, not its value: a story whose `fanfic` is undefined is still a story as long as
 * the key exists, and a character must not be given that key.
 */
export const getType = (work: StoredWork): ContentCategory => ("fanfic" in work ? "story" : "character");

/** The author's registered works, except deleted ones. */
export const findOwnWorks = ({ catalogue }: World, { zorliUid }: Account): StoredWork[] =>
  [...catalogue.stories.values(), ...catalogue.characters.values()].filter(
    (work) => work.zorliUid === zorliUid && work.status !== "deleted",
  );

/** A work with the details that only its author sees. */
export function presentOwnWork(world: World, work: StoredWork, owner: Account): MyContentItem {
  const { status, likeCount, commentCount, original } =
    "fanfic" in work ? presentStory(world, work, owner) : presentCharacter(world, work, owner);
  // A work without a recorded conversion counts as not converted.
  const { isConverted = false } = world.part(createWorkRestrictions).of(work._id);
  return {
    ...toSearchItem(world, getType(work), work),
    sourceId: work._id,
    type: getType(work),
    name: work.name,
    profileImage: work.profileImage ?? {},
    visibility: work.visibility,
    status,
    isAdult: "isAdult" in work && work.isAdult,
    isConvertedToAdult: isConverted,
    totalMessageCount: work.totalMessageCount,
    likeCount,
    commentCount,
    original,
    ...("fanfic" in work && { fanfic: work.fanfic }),
    moderationInfo: findSanction(world, work._id)?.info,
  };
}
