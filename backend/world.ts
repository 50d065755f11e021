/*
 * Builds the one object that holds the backend's state, and derives its type from what is built.
 * Seeding runs first where later parts depend on it: the catalogue feeds the epilogues, the chats
 * and the parties, and the profiles feed the parties too. Smaller areas are made on demand through
 * a map keyed by their creating function, in which cards and epilogues are placed beforehand. All
 * of it lives in memory, so each call gives a separate world.
 */
import { createAccounts } from "./areas/accounts/accounts";
import { createSessions, createSignInKeys } from "./areas/accounts/sessions";
import { createSeededCharacterChats } from "./areas/characterChat/seedChats";
import { createLiveEvents } from "./areas/chats/openRooms";
import { createRoomDirectory } from "./areas/chats/rooms";
import { createCatalogue } from "./areas/content/catalogue";
import { createUserActions } from "./areas/content/createUserActions";
import { createSupportChats } from "./areas/customerChat";
import { createEpilogues } from "./areas/endings/epilogues";
import { seedEpilogues } from "./areas/endings/seedEpilogues";
import { createCards } from "./areas/game/cards";
import { seedCards } from "./areas/game/seedCards";
import { createSeededParties } from "./areas/partyChat/seedParties";
import { createProfiles } from "./areas/profiles/profiles";
import { createShortcuts } from "./areas/shortcuts/createShortcuts";
import { createChatSettings } from "./areas/storyChat/chatSettings";
import { createSeededChats } from "./areas/storyChat/seedChats";
import { createUploads } from "./areas/uploads/routes";
import { createVerifications } from "./areas/verification";
import { seedWallets } from "./areas/wallet/seedWallets";
import { createWallets } from "./areas/wallet/wallets";
import { createIdempotencyCache } from "./core/createService";
import { createOperator } from "./operator/createOperator";

/** The backend's data, in memory. Each start creates the same seed. */
export async function createWorld() {
  const operator = createOperator();
  const catalogue = createCatalogue();
  // The creating function itself is the key. An arrow function written at the call would be a new
  // key each time and so give new data each time.
  const parts = new Map<() => unknown, unknown>();
  const gameCards = createCards();
  await seedCards(gameCards);
  // Stored under its creator, so that `world.part(createCards)` finds the seeded cards. Without
  // this it would make a second set without the seed.
  parts.set(createCards, gameCards);
  const epilogues = createEpilogues();
  await seedEpilogues({ epilogues, catalogue });
  parts.set(createEpilogues, epilogues);
  const accounts = createAccounts();
  const wallets = createWallets();
  seedWallets(wallets);
  const profiles = createProfiles();
  const live = createLiveEvents();
  return {
    /** Data of a single area, created on first use: `world.part(createSeries)`. */
    part<Part>(create: () => Part): Part {
      // Asks whether the key exists, not whether the value is truthy, so even a part that is
      // undefined is created once. If `create` throws, nothing is stored and the next call tries
      // again.
      if (!parts.has(create)) parts.set(create, create());
      // The map knows its values only as unknown; the type follows from the key, so whatever is
      // stored under a function must be what that function returns.
      return parts.get(create) as Part;
    },
    operator,
    idempotencyCache: createIdempotencyCache(),
    accounts,
    sessions: createSessions({
      // A function rather than a number, so that a change of the operator's state counts from the
      // next time it is called.
      getAccessSeconds: () => operator.state.accessTokenSeconds,
      hasAccount: (userId) => accounts.find(userId) !== undefined,
    }),
    signInKeys: createSignInKeys(),
    profiles,
    catalogue,
    chats: await createSeededChats(catalogue),
    characterChats: await createSeededCharacterChats(catalogue),
    parties: await createSeededParties({ catalogue, profiles }),
    chatSettings: createChatSettings(),
    live,
    rooms: createRoomDirectory(),
    shortcuts: createShortcuts(),
    userActions: createUserActions(),
    devices: new Map<string, { userId: string; token: string }>(),
    uploads: createUploads(),
    verifications: createVerifications(),
    wallets,
    /** Newly collected items that the user hasn't seen, as "user kind work". */
    newlyCollected: new Set(["user-jiu images winter-duke", "user-jiu endings winter-duke"]),
    /** Texts of creator applications by user. */
    creatorApplications: new Map<string, string>(),
    supportChats: createSupportChats(),
    claimedRewards: new Set<string>(),
    /** The latest requests to the app's services, for the operator. */
    requestLog: [] as string[],
    /** What external services (analytics, reports, flags) got from the app, for the operator. */
    receivedRecords: [] as { service: string; record: object }[],
  };
}

/**
 * Follows the returned object, so a new field there needs no second declaration here.
 */
export type World = Awaited<ReturnType<typeof createWorld>>;
