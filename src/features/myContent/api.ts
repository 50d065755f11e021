/*
 * Sends the requests behind an author's own works: lists, drafts, deletion, visibility, originals
 * submissions and release requests for restricted works. Each function makes one call through
 * ApiInstance.Tavio and hands back its result untouched, so a failure is left to the caller. Ids
 * go into the path, list options into `params`, and what remains into the body. Release requests
 * use two families of paths, /character-audits for characters and /audits for content addressed by
 * id.
 */
import type { ContentVisibility } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import { UPLOAD_OPTIONS } from "@/services/imageUpload";
import type { CursorParams } from "@/services/query/pagedQueries";
import type {
  CharacterDraft,
  MyContentItem,
  OriginalSubmissionInput,
  OriginalSubmissionResult,
  ReleaseRequest,
  ReleaseRequestStatus,
  TempStory,
} from "./records";

/** `contentId` is the list item's `_id`, not the work's id. */
export const deleteMyContent = ({ contentId }: { contentId: string }) =>
  ApiInstance.Tavio.delete<void>(apiPath`/content/${contentId}`);

/**
 * Needs the character's id, not the draft's own `_id`.
 */
export const deleteMyTempCharacter = ({ characterId }: { characterId: string }) =>
  ApiInstance.Tavio.delete<void>(apiPath`/characters/${characterId}/drafts`);

export const deleteMyTempStory = ({ tempStoryId }: { tempStoryId: string }) =>
  ApiInstance.Tavio.delete<void>(apiPath`/temp-stories/${tempStoryId}`);

export const deleteOriginalSubmission = (submissionId: string) =>
  ApiInstance.Tavio.delete<void>(apiPath`/originals/submissions/${submissionId}`);

export const getMyCharacterDrafts = (params: { limit: number }) =>
  ApiInstance.Tavio.get<{ characterDrafts: CharacterDraft[] }>("/characters/drafts", { params });

export const getMyCharacterReleaseRequestStatus = (id: string) =>
  ApiInstance.Tavio.get<ReleaseRequestStatus>(apiPath`/character-audits/reject/${id}`);

/**
 * Both arguments are strings, so the compiler can't catch a swap: ("42", "story") asks for
 * /audits/story/targets/42.
 */
export const getMyContentReleaseRequestStatus = (id: string, type: string) =>
  ApiInstance.Tavio.get<ReleaseRequestStatus>(apiPath`/audits/${type}/targets/${id}`);

/**
 * The two filters take their value types from MyContentItem, and both may be left out.
 */
type MyContentsParams = CursorParams &
  Partial<Pick<MyContentItem, "type" | "visibility">> & { sort?: string };
type MyContentsPage = { contents: MyContentItem[]; totalCount: number; nextCursor?: string | null };

export const getMyContents = (params: MyContentsParams) =>
  ApiInstance.Tavio.get<MyContentsPage>("/content/me", { params });

export const getMyTempStories = (params: { limit: number }) =>
  ApiInstance.Tavio.get<{ tempStories: TempStory[] }>("/temp-stories", { params });

export const getSubmissionsResult = (submissionId: string) =>
  ApiInstance.Tavio.get<OriginalSubmissionResult>(apiPath`/originals/submissions/${submissionId}/result`);

/**
 * Pulling characterId out first leaves only `visibility` in the body.
 */
export const patchCharacterVisibility = ({
  characterId,
  ...body
}: {
  characterId: string;
  visibility: ContentVisibility;
}) => ApiInstance.Tavio.patch<void>(apiPath`/characters/${characterId}/visibility`, body);

export const postCharacterReleaseRequestImage = ({
  characterId,
  image,
}: {
  characterId: string;
  image: string;
}) =>
  ApiInstance.Tavio.post<{ url: string }>(
    apiPath`/character-audits/reject/${characterId}/appear/images`,
    { image },
    UPLOAD_OPTIONS,
  );

/**
 * The path holds the id alone, while postRequestReleaseContent also puts `type` in its path.
 */
export const postContentReleaseRequestImage = ({ id, image }: { id: string; image: string }) =>
  ApiInstance.Tavio.post<{ url: string }>(apiPath`/audits/${id}/appear/images`, { image }, UPLOAD_OPTIONS);

export const postOriginalSubmission = (submission: OriginalSubmissionInput) =>
  ApiInstance.Tavio.post("/originals/submissions", submission);

/**
 * The body keeps `description` and the optional `images`; the id travels in the path.
 */
export const postRequestReleaseCharacter = ({
  characterId,
  ...request
}: ReleaseRequest & { characterId: string }) =>
  ApiInstance.Tavio.post(apiPath`/character-audits/reject/${characterId}/appear`, request);

/**
 * Both `id` and `type` are taken out of the body, and `type` comes first in the path.
 */
export const postRequestReleaseContent = ({
  id,
  type,
  ...request
}: ReleaseRequest & { id: string; type: string }) =>
  ApiInstance.Tavio.post(apiPath`/audits/${type}/${id}/appear`, request);
