import type { createCatalogue } from "../content/catalogue";
import { getSnapshotId, getVersion } from "../content/versions";
import { describeEndings, getRarityImage } from "./describeEndings";
import { addCard, createEpilogue, type createEpilogues, type StoredEpilogue } from "./epilogues";

/** After all who are named on their cards. */
const LATE = 9;
const DAY_MS = 24 * 60 * 60 * 1000;

type Seed = {
  _id: string;
  by?: string;
  storyId: string;
  /** The beginning and the ending, each from 1 on. */
  way: [set: number, ending: number];
  daysAgo: number;
  ownCards?: string[];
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
    way: [1, 1],
    daysAgo: 2,
    before: 2,
    hasStats: true,
    ownCards: ["duke-window", "duke-garden"],
  },
  {
    ...duke,
    _id: "epilogue-duke-regraded",
    way: [1, 1],
    daysAgo: 12,
    change(epilogue) {
      epilogue.isRarityChangedEnding = true;
      epilogue.rarity = "SR";
      for (const card of epilogue.endingCards) card.rarityImageUrl = getRarityImage("SR");
    },
  },
  { ...duke, _id: "epilogue-duke-legacy", way: [1, 2], daysAgo: 40 },
  {
    ...duke,
    _id: "epilogue-duke-unwritten",
    way: [2, 3],
    daysAgo: 5,
    hasStats: true,
    ownCards: ["duke-kitchen"],
    change(epilogue) {
      epilogue.isEpilogueGenerationError = true;
      epilogue.content = "";
    },
  },
  {
    ...duke,
    _id: "epilogue-duke-drawing",
    way: [2, 4],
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
    way: [2, 4],
    daysAgo: 30,
    ownCards: ["duke-stairs"],
    change(epilogue) {
      epilogue.isDeletedEnding = true;
      epilogue.baseEndingId = "winter-duke-base-2-ending-9";
      epilogue.title = "아무도 깨지 않는 성";
    },
  },
  { _id: "epilogue-class-1", storyId: "class-3-7", way: [1, 1], daysAgo: 1 },
  // What other readers show in their comments.
  {
    ...duke,
    _id: "epilogue-duke-bangjeon",
    by: "user-bangjeon",
    way: [1, 4],
    daysAgo: 3,
    before: 1,
    hasStats: true,
  },
  { ...duke, _id: "epilogue-duke-yj", by: "user-yj", way: [1, 3], daysAgo: 8, hasStats: true },
];

type Plants = {
  epilogues: ReturnType<typeof createEpilogues>;
  catalogue: ReturnType<typeof createCatalogue>;
};

/** The endings that readers have reached before the first start. */
export async function seedEpilogues({ epilogues, catalogue }: Plants) {
  for (const { _id, by = "user-jiu", storyId, way, daysAgo, ownCards = [], ...seed } of seeds) {
    const story = catalogue.stories.get(storyId);
    const baseSetId = `${storyId}-base-${way[0]}`;
    const snapshotId = story && getSnapshotId(story, getVersion(story));
    const ending = snapshotId && (await describeEndings(story, snapshotId, baseSetId))[way[1] - 1];
    if (!ending) throw new Error(`No such ending: ${_id}`);
    const epilogue = createEpilogue({
      userId: by,
      storyId,
      snapshotId,
      baseSetId,
      ending,
      before: seed.before ?? LATE,
    });
    Object.assign(epilogue, {
      _id,
      content: ending.epilogue,
      createdAt: new Date(Date.now() - daysAgo * DAY_MS).toISOString(),
    });
    for (const card of epilogue.endingCards) {
      card._id = epilogue.primaryCardId = `${_id}-card`;
      if (seed.hasStats) card.stats = STATS;
    }
    for (const id of ownCards) addCard(epilogue, id);
    seed.change?.(epilogue);
    epilogues.add(epilogue);
  }
}
