/*
 * Wraps the HTTP endpoints for collected images, in matching pairs for characters and stories.
 * Image lists come in pages chosen by cursor params, while the info and new-status calls return
 * one answer. The check calls change what is stored on the server.
 */
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/pagedQueries";
import type { CollectedImagesInfo, CollectedImagesPage } from "./records";

/**
 * The id goes into the path and is taken out of the rest, so just the cursor params end up in the
 * query string.
 */
export const getCharacterCollectedGeneratedImages = ({
  characterId,
  ...params
}: CursorParams & { characterId: string }) =>
  ApiInstance.Tavio.get<CollectedImagesPage>(
    apiPath`/collected-images/characters/${characterId}/generated-images`,
    { params },
  );

/**
 * Answers with a bare boolean, not an object.
 */
export const getCharacterCollectedImagesNewStatus = (characterId: string) =>
  ApiInstance.Tavio.get<boolean>(apiPath`/collected-images/characters/${characterId}/has-new`);

/**
 * Takes the id of a starting set, not of the character; the path has its own segment for that.
 */
export const getCharacterCollectedImagesWithStartingSet = ({
  startingSetId,
  ...params
}: CursorParams & { startingSetId: string }) =>
  ApiInstance.Tavio.get<CollectedImagesPage>(
    apiPath`/collected-images/character-starting-sets/${startingSetId}/images`,
    { params },
  );

/**
 * Keyed by snapshot, unlike the generated images and the new status, which take the character's
 * id.
 */
export const getCharacterSnapshotCollectedImagesInfo = (snapshotId: string) =>
  ApiInstance.Tavio.get<CollectedImagesInfo>(
    apiPath`/collected-images/character-snapshots/${snapshotId}/info`,
  );

/**
 * Same page type as the character's list, so both can be paged in the same way.
 */
export const getStoryCollectedGeneratedImages = ({
  storyId,
  ...params
}: CursorParams & { storyId: string }) =>
  ApiInstance.Tavio.get<CollectedImagesPage>(apiPath`/collected-images/stories/${storyId}/generated-images`, {
    params,
  });

export const getStoryCollectedImagesNewStatus = (storyId: string) =>
  ApiInstance.Tavio.get<boolean>(apiPath`/collected-images/stories/${storyId}/has-new`);

/**
 * Differs from the character's call in the path segment alone, so the id must belong to a story's
 * starting set.
 */
export const getStoryCollectedImagesWithStartingSet = ({
  startingSetId,
  ...params
}: CursorParams & { startingSetId: string }) =>
  ApiInstance.Tavio.get<CollectedImagesPage>(
    apiPath`/collected-images/story-starting-sets/${startingSetId}/images`,
    { params },
  );

export const getStorySnapshotCollectedImagesInfo = (snapshotId: string) =>
  ApiInstance.Tavio.get<CollectedImagesInfo>(apiPath`/collected-images/story-snapshots/${snapshotId}/info`);

/** Marks the new images as seen. */
export const postCharacterCollectedImagesCheck = ({ characterId }: { characterId: string }) =>
  ApiInstance.Tavio.post<void>(apiPath`/collected-images/characters/${characterId}/check`);

/** Marks the new images as seen. */
export const postStoryCollectedImagesCheck = ({ storyId }: { storyId: string }) =>
  ApiInstance.Tavio.post<void>(apiPath`/collected-images/stories/${storyId}/check`);
