/*
 * Fills the epilogue store with fixed examples: ranked, regraded, unwritten, removed and older
 * ones. Each seed names its ending by position, which is looked up in the story's current version
 * and turned into an epilogue by createEpilogue. Then fixed ids, text and date replace the
 * generated ones, own cards are added, and the seed's change function has the last word before the
 * epilogue is stored.
 */
import type { createCatalogue } from "../content/catalogue";
import { getSnapshotId, getVersion } from "../content/versions";
import { describeEndings, getRarityImage } from "./describeEndings";
import { addCard, createEpilogue, type createEpilogues, type StoredEpilogue } from "./epilogues";

/** Too late for a rank on the card. */
const UNRANKED = 9;
const DAY_MS = 24 * 60 * 60 * 1000;

type Seed = {
  _id: string;
  by?: string;
  storyId: string;
  /** Counted from 1. */
  ending: [startingSet: number, ending: number];
  daysAgo: number;
  ownCards?: string[];
  /**
   * How many users came first: 0 gives the rank FIRST and 2 gives THIRD. Without it UNRANKED
   * applies, which lies beyond the five ranks, so the card gets none.
   */
  before?: number;
  hasStats?: boolean;
  change?: (epilogue: StoredEpilogue) => void;
};

const STATS = [
  { colorHexCode: "#FF4D83", iconUrl: "/cdn/stats/bond.webp", value: 74 },
  { colorHexCode: "#6669FF", iconUrl: "/cdn/stats/tension.webp", value: "18%" },
];

const duke = { storyId: "winter-duke" };

const seeds: Seed[] = [
  {
    ...duke,
    _id: "epilogue-duke-1",
    ending: [1, 1],
    daysAgo: 2,
    before: 2,
    hasStats: true,
    ownCards: ["duke-window", "duke-garden"],
  },
  {
    ...duke,
    _id: "epilogue-duke-regraded",
    ending: [1, 1],
    daysAgo: 12,
    // Changes the epilogue and the pictures on its cards together, so that both show the same
    // rarity.
    change(epilogue) {
      epilogue.isRarityChangedEnding = true;
      epilogue.rarity = "SR";
      for (const card of epilogue.endingCards) card.rarityImageUrl = getRarityImage("SR");
    },
  },
  { ...duke, _id: "epilogue-duke-legacy", ending: [1, 2], daysAgo: 40 },
  {
    ...duke,
    _id: "epilogue-duke-unwritten",
    ending: [2, 3],
    daysAgo: 5,
    hasStats: true,
    ownCards: ["duke-kitchen"],
    // Has to run after the text was filled in, since it empties it again.
    change(epilogue) {
      epilogue.isEpilogueGenerationError = true;
      epilogue.content = "";
    },
  },
  {
    ...duke,
    _id: "epilogue-duke-drawing",
    ending: [2, 4],
    daysAgo: 1,
    before: 0,
    hasStats: true,
    change(epilogue) {
      epilogue.requestId = "card-in-the-making";
    },
  },
  {
    ...duke,
    _id: "epilogue-duke-deleted",
    ending: [2, 4],
    daysAgo: 30,
    ownCards: ["duke-stairs"],
    // The id is replaced only after the ending was found by its position, so the lookup still
    // succeeds.
    change(epilogue) {
      epilogue.isDeletedEnding = true;
      epilogue.baseEndingId = "winter-duke-base-2-ending-9";
      epilogue.title = "아무도 깨지 않는 성";
    },
  },
  { _id: "epilogue-class-1", storyId: "class-3-7", ending: [1, 1], daysAgo: 1 },
  // Attached to comments of other users.
  {
    ...duke,
    _id: "epilogue-duke-bangjeon",
    by: "user-bangjeon",
    ending: [1, 4],
    daysAgo: 3,
    before: 1,
    hasStats: true,
  },
  { ...duke, _id: "epilogue-duke-yj", by: "user-yj", ending: [1, 3], daysAgo: 8, hasStats: true },
];

/**
 * Seeding needs just these two stores, not the whole world.
 */
type World = {
  epilogues: ReturnType<typeof createEpilogues>;
  catalogue: ReturnType<typeof createCatalogue>;
};

export async function seedEpilogues({ epilogues, catalogue }: World) {
  for (const { _id, by = "user-jiu", storyId, ending: position, daysAgo, ownCards = [], ...seed } of seeds) {
    const story = catalogue.stories.get(storyId);
    const baseSetId = `${storyId}-base-${position[0]}`;
    const snapshotId = story && getSnapshotId(story, getVersion(story));
    // Positions count from 1: [2, 3] means the set "-base-2" and index 2 in its endings.
    const ending = snapshotId && (await describeEndings(story, snapshotId, baseSetId))[position[1] - 1];
    // A seed that no longer fits its story stops the seeding and names itself, instead of being
    // left out unnoticed.
    if (!ending) throw new Error(`No such ending: ${_id}`);
    const epilogue = createEpilogue({
      userId: by,
      storyId,
      snapshotId,
      baseSetId,
      ending,
      before: seed.before ?? UNRANKED,
    });
    Object.assign(epilogue, {
      _id,
      content: ending.epilogue,
      createdAt: new Date(Date.now() - daysAgo * DAY_MS).toISOString(),
    });
    for (const card of epilogue.endingCards) {
      // At this point there is one card, the default one. Its id and primaryCardId must change
      // together, or the primary card would no longer be found by its id.
      card._id = epilogue.primaryCardId = `${_id}-card`;
      if (seed.hasStats) card.stats = STATS;
    }
    // addCard copies the current primary card, so the id and stats above must be set first. The
    // last own card ends up as the primary one: for "epilogue-duke-1" that is "duke-garden".
    for (const id of ownCards) addCard(epilogue, id);
    seed.change?.(epilogue);
    epilogues.add(epilogue);
  }
}
