import { createCard, rollStats } from "./createCard";
import type { createCards } from "./createCards";
import type { GameCard } from "./GameCard";
import { playTurns } from "./turns/playTurns";

const OWNER = { userId: "user-jiu", gameId: "starlight-chronicle" };
const DAY_MS = 24 * 60 * 60 * 1000;
const daysAgo = (days: number) => Date.now() - days * DAY_MS;

const createHero = (
  card: Pick<GameCard, "_id"> & { name: string; brood: string; job: string },
  days: number,
) =>
  createCard({
    ...OWNER,
    ...card,
    id: card._id,
    traits: [],
    stats: rollStats(card._id),
    createdAt: new Date(daysAgo(days)).toISOString(),
  });

/** Adds two characters of the first user: one with a long log, and a new one. */
export async function seedCards(cards: ReturnType<typeof createCards>) {
  const experienced = createHero(
    { _id: "card-seori", name: "서리", brood: "post-fox", job: "pot-shield" },
    5,
  );
  cards.add(experienced);
  const days: Parameters<typeof playTurns>[1][] = [
    [{ dice: [15] }, { intervention: "할멈에게 손을 흔든다", dice: [14, 16] }],
    [{ intervention: "거위에게 길을 묻는다", dice: [5, 15], choice: "change" }, { dice: [19] }],
    [
      { intervention: "/gg", choice: "respawn" },
      { intervention: "/gg", choice: "return" },
    ],
    [{ dice: [18] }, { dice: [17] }, { dice: [18] }, { dice: [6] }],
  ];
  for (const [index, steps] of days.entries())
    await playTurns(experienced, steps, daysAgo(days.length - index - 0.5));

  cards.add(createHero({ _id: "card-danbi", name: "단비", brood: "raindrop", job: "rehearsal-knight" }, 0));
}
