/*
 * Holds the requests for collected endings, their epilogues and their cards. Reading the
 * collection and managing existing cards goes through `ApiInstance.Tavio`, while ordering a custom
 * card, its price and its progress go through `ApiInstance.TavioGen`. An order answers with a
 * request id, which the status request then takes until the card is finished. The paged lists put
 * their ids into the path and send the order and cursor as query parameters.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/pagedQueries";
import type {
  CollectedEnding,
  CollectedEndingsBaseInfo,
  CustomEndingCardCostInfo,
  CustomEndingCardStatus,
  Epilogue,
  EpilogueOrder,
  EpiloguePage,
  ShareBaseInfo,
} from "./records";

/**
 * The epilogue is addressed by the path and the new card by the body. No epilogue comes back, so
 * callers have to refetch what shows the card.
 */
export const changePrimaryEndingCard = (epilogueId: string, endingCardId: string) =>
  ApiInstance.Tavio.post<void>(apiPath`/collected-endings/epilogues/${epilogueId}/ending-cards/primary`, {
    endingCardId,
  });

/**
 * Takes several cards of one epilogue in a single request; cards of different epilogues need
 * separate calls.
 */
export const deleteCustomEndingCards = (epilogueId: string, customEndingCardIds: string[]) =>
  ApiInstance.Tavio.post<void>(
    apiPath`/collected-endings/epilogues/${epilogueId}/ending-cards/batch-delete`,
    { customEndingCardIds },
  );

export type CardTarget = { storyId: string; epilogueId: string };

/** Orders a custom card, which costs pebbits. */
export const generateCustomEndingCard = ({ storyId, epilogueId }: CardTarget, options?: AxiosRequestConfig) =>
  ApiInstance.TavioGen.post<{ requestId: string }>(
    apiPath`/story-endings/stories/${storyId}/epilogues/${epilogueId}/ending-cards/custom`,
    undefined,
    options,
  );

/**
 * The snapshot goes into the path; the other fields travel with the cursor as query parameters.
 */
export type CollectedCustomEndingCards = {
  snapshotId: string;
  orderBy: EpilogueOrder;
  /** Leaves out epilogues whose text failed to generate. */
  exceptError?: boolean;
};

/** The epilogues that have custom cards. */
export const getCollectedCustomEndingCards = ({
  snapshotId,
  ...params
}: CollectedCustomEndingCards & CursorParams) =>
  ApiInstance.Tavio.get<EpiloguePage>(
    apiPath`/collected-endings/story-snapshots/${snapshotId}/user-custom-endings`,
    { params },
  );

export type BaseSetEndings = { snapshotId: string; baseSetId: string; orderBy?: "newest" | "rarity" };

/**
 * A missing `orderBy` is sent as "newest". The answer may lack `endings`, so callers have to
 * handle that as well as an empty list.
 */
export const getCollectedEndingsByBaseSet = ({ snapshotId, baseSetId, orderBy = "newest" }: BaseSetEndings) =>
  ApiInstance.Tavio.get<{ endings?: CollectedEnding[] }>(
    apiPath`/collected-endings/story-snapshots/${snapshotId}/base-sets/${baseSetId}/endings`,
    { params: { orderBy } },
  );

export const getCollectedEndingsInfoBySnapshot = ({ snapshotId }: { snapshotId: string }) =>
  ApiInstance.Tavio.get<CollectedEndingsBaseInfo>(
    apiPath`/collected-endings/story-snapshots/${snapshotId}/base-info`,
  );

/**
 * Answers with a bare boolean, for the whole story and not for one snapshot.
 */
export const getCollectedEndingsNewStatus = ({ storyId }: { storyId: string }) =>
  ApiInstance.Tavio.get<boolean>(apiPath`/collected-endings/stories/${storyId}/has-new`);

export type CollectedEpilogue = { snapshotId: string; epilogueId: string };

export const getCollectedEpilogue = ({ snapshotId, epilogueId }: CollectedEpilogue) =>
  ApiInstance.Tavio.get<Epilogue>(
    apiPath`/collected-endings/story-snapshots/${snapshotId}/epilogues/${epilogueId}`,
  );

export type CollectedEpilogues = { snapshotId: string; endingId: string; orderBy: EpilogueOrder };

/**
 * Taking both ids out first keeps them from being repeated in the query string, where just the
 * order and cursor belong.
 */
export const getCollectedEpilogues = ({
  snapshotId,
  endingId,
  ...params
}: CollectedEpilogues & CursorParams) =>
  ApiInstance.Tavio.get<EpiloguePage>(
    apiPath`/collected-endings/story-snapshots/${snapshotId}/base-endings/${endingId}/epilogues`,
    { params },
  );

/**
 * Any field may be missing from the answer, so `useGetCustomEndingCardCostInfo` supplies a
 * fallback for `originalPrice`.
 */
export const getCustomEndingCardCostInfo = () =>
  ApiInstance.TavioGen.get<Partial<CustomEndingCardCostInfo>>("/story-endings/ending-cards/custom/cost-info");

export type CustomEndingCardRequest = { epilogueId: string; requestId: string };

/**
 * Asks once and doesn't wait for the card; `useCustomEndingCardStatusPolling` does the repeating.
 * The request id is the one that `generateCustomEndingCard` answered with.
 */
export const getCustomEndingCardStatus = ({ epilogueId, requestId }: CustomEndingCardRequest) =>
  ApiInstance.TavioGen.get<CustomEndingCardStatus>(
    apiPath`/story-endings/epilogues/${epilogueId}/ending-cards/custom/${requestId}`,
  );

export const getShareBaseInfo = ({ storyId }: { storyId: string }) =>
  ApiInstance.Tavio.get<ShareBaseInfo>(apiPath`/collected-endings/share/stories/${storyId}/base-info`);

export type ShareEpilogues = { storyId: string; baseSetId: string; orderBy: EpilogueOrder };

/**
 * Shared lists are addressed by story and base set, not by snapshot and ending as in
 * `getCollectedEpilogues`.
 */
export const getShareEpilogues = ({ storyId, baseSetId, ...params }: ShareEpilogues & CursorParams) =>
  ApiInstance.Tavio.get<EpiloguePage>(
    apiPath`/collected-endings/share/stories/${storyId}/base-sets/${baseSetId}/epilogues`,
    { params },
  );

/** Marks the story's new endings as seen. */
export const postCollectedEndingsCheck = ({ storyId }: { storyId: string }) =>
  ApiInstance.Tavio.post<void>(apiPath`/collected-endings/stories/${storyId}/check`);
