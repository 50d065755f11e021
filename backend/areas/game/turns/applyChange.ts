/*
 * Applies the outcome of a scene to the card and tells each visible change through the stage. A
 * won scene first gets a gift. Items, skills, stats and the bond follow, then experience with its
 * level-ups, and last hp and mp, because their maxima depend on the stats and level reached by
 * then.
 */
import { createRandom } from "../../../covers/random";
import { broods } from "../../../seed/game/broods";
import { classes } from "../../../seed/game/classes";
import { skills } from "../../../seed/game/skills";
import type { Change, Stat } from "../../../seed/game/types";
import { bonds } from "../../../seed/game/world";
import type { GameCard } from "../GameCard";
import { getMaxHp, getMaxMp, getRequiredExp, STATS } from "../status";
import type { Stage } from "./createStage";

const REST = { hp: 4, mp: 3 };
const GIFTS = ["bond", "stat", "skill"] as const;

/**
 * Odd turns take the strong stat of the brood, even turns that of the class. Both tables are
 * searched as one list, so an id must not occur in both.
 */
const getStrength = ({ hero }: GameCard): Stat =>
  [...classes, ...broods]
    .flatMap(({ options }) => options)
    .find(({ id }) => id === (hero.turn % 2 ? hero.brood : hero.job))?.strong ?? "luck";

/** What a won scene leaves besides, in turn, so that a player soon sees how each part of the sheet grows. */
function addGift(card: GameCard, change: Change): Change {
  const { hero } = card;
  // Turn 3 gives a bond, turn 4 a stat, turn 5 a skill, and turn 6 starts over.
  const gift = GIFTS[hero.turn % GIFTS.length];
  // The scene's own values are spread last, so they replace a gift of the same kind.
  if (gift === "bond") return { bond: 1, ...change };
  if (gift === "stat") return { stat: createRandom(`${hero.id} ${hero.turn}`).pick(STATS), ...change };
  // Takes the first skill that has no `of` and is still unknown; when none is left, the gift is
  // empty.
  const unknown = skills.find(({ name, of }) => !of && !card.skills.includes(name));
  return { skill: unknown?.name, ...change };
}

function changeStat(card: GameCard, stat: Stat) {
  // Copied before and after, because the stats object is changed in place and the log entry needs
  // both states.
  const beforeStat = { ...card.hero.stats };
  card.hero.stats[stat] += 1;
  return { beforeStat, afterStat: { ...card.hero.stats } };
}

/** Writes into the sheet what a scene has changed, and tells each change. */
export function applyChange(stage: Stage, lasting: Change, isWon: boolean) {
  const { card } = stage;
  const { hero } = card;
  const change = isWon ? addGift(card, lasting) : lasting;
  const mark = (type: GameCard["updatedTypes"][number]) => {
    if (!card.updatedTypes.includes(type)) card.updatedTypes.push(type);
  };

  // Assigned even when the scene brings no status, which clears the previous one.
  hero.status = change.status;
  if (change.item) {
    hero.items.push(change.item);
    mark("item");
    stage.tell("itemUpdate", { type: "itemUpdate" });
  }
  if (change.skill && !card.skills.includes(change.skill)) {
    card.skills.push(change.skill);
    mark("skill");
    stage.tell("skillUpdate", { type: "skillUpdate" });
  }
  if (change.stat) {
    mark("stat");
    stage.tell("statUpdate", { type: "statUpdate", ...changeStat(card, change.stat) });
  }
  // Kept within the list of bonds. At either end a further step changes nothing, so it is neither
  // marked nor told.
  const bond = Math.min(bonds.length - 1, Math.max(0, card.bond + (change.bond ?? 0)));
  if (bond !== card.bond) {
    card.bond = bond;
    mark("relationship");
    stage.tell("relationshipUpdate", { type: "relationshipUpdate", relationship: bonds[bond] });
  }

  if (isWon) stage.tell("encounterEndedUpdate", { type: "encounterEndedUpdate", exp: change.exp });
  card.exp += change.exp;
  // One scene can bring several levels: 220 points at level 1 pay 90 and then 120, which leaves 10
  // at level 3.
  while (card.exp >= getRequiredExp(card.level)) {
    card.exp -= getRequiredExp(card.level);
    card.level += 1;
    // The level goes up first so that the refill counts it. The scene's own hp change still comes
    // off afterwards.
    card.hp = getMaxHp(card);
    stage.tell("levelUpdate", { type: "levelUpdate", ...changeStat(card, getStrength(card)) });
  }
  // The floor of 1 means that a scene's damage alone does not bring hp to zero; mp may reach 0.
  card.hp = Math.min(getMaxHp(card), Math.max(1, card.hp + REST.hp + (change.hp ?? 0)));
  card.mp = Math.min(getMaxMp(card), Math.max(0, card.mp + REST.mp + (change.mp ?? 0)));
  stage.refreshStatus();
}
