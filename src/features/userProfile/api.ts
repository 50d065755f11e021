/*
 * Holds the HTTP calls for profiles: reading and editing them, following, blocking, donating and
 * listing a user's works. Each function makes one request and returns its promise, leaving caching
 * and error messages to the callers. Where a path needs an id, it is split from the arguments, so
 * that it is not repeated in the query string or body.
 */
import type { AxiosRequestConfig } from "axios";
import type { ContentSearchPage } from "@/features/search/records";
import type { ContentCategory } from "@/lib/contentCategory";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/pagedQueries";
import type { AgreementType, FollowEntry, FollowingStatus, ProfileChange, UserProfile } from "./records";

export const deleteFollowUser = ({ profileId }: { profileId: string }) =>
  ApiInstance.Tavio.delete<void>(apiPath`/profiles/${profileId}/follow`);

export const getFollowingStatus = ({ profileId }: { profileId: string }) =>
  ApiInstance.Tavio.get<FollowingStatus>(apiPath`/profiles/${profileId}/following-status`);

/**
 * The path names no user, so the request itself has to identify the signed-in one.
 */
export const getMyProfile = () => ApiInstance.Tavio.get<UserProfile>("/profiles");

/**
 * Looks a user up by `zorliUid`, while the follow and edit calls take a `profileId`.
 */
export const getProfile = ({ zorliUid }: { zorliUid: string }) =>
  ApiInstance.Tavio.get<UserProfile>(apiPath`/profiles/${zorliUid}`);

export const getProfileShareLink = ({ profileId }: { profileId: string }) =>
  ApiInstance.Tavio.get<{ shareUrl: string }>(apiPath`/profiles/${profileId}/share-url`);

/**
 * `nextCursor` may be a string, null or missing, and callers have to accept all three.
 */
type UserFollowersPage = { followers: FollowEntry[]; nextCursor?: string | null };

export const getUserFollowers = ({ profileId, ...params }: CursorParams & { profileId: string }) =>
  ApiInstance.Tavio.get<UserFollowersPage>(apiPath`/profiles/${profileId}/followers`, { params });

type UserFollowingsPage = { followings: FollowEntry[]; nextCursor?: string | null };

export const getUserFollowings = ({ profileId, ...params }: CursorParams & { profileId: string }) =>
  ApiInstance.Tavio.get<UserFollowingsPage>(apiPath`/profiles/${profileId}/followings`, { params });

type UserProfileContentsParams = CursorParams & {
  /** The profile's `userId`. */
  userProfileId: string;
  sort: string;
  type?: ContentCategory;
};

/**
 * Sort, type and cursor go into the query string; the user goes into the path.
 */
export const getUserProfileContents = ({ userProfileId, ...params }: UserProfileContentsParams) =>
  ApiInstance.Tavio.get<ContentSearchPage>(apiPath`/content/${userProfileId}`, { params });

/**
 * Here `params` is the body itself, not query parameters: `{ notificationSetting: { newCharacter:
 * true } }` is sent without a wrapper.
 */
type PatchFollowDataParams = {
  profileId: string;
  params: { notificationSetting: { newCharacter: boolean } };
};

export const patchFollowData = ({ profileId, params }: PatchFollowDataParams) =>
  ApiInstance.Tavio.patch<void>(apiPath`/profiles/${profileId}/follow`, params);

export const patchProfile = ({ profileId, params }: { profileId: string; params: ProfileChange }) =>
  ApiInstance.Tavio.patch(apiPath`/profiles/${profileId}`, params);

export type ProfileAgreement = { profileId: string; isAgreed: boolean; type: AgreementType };

export const patchProfileAgreement = ({ profileId, ...agreement }: ProfileAgreement) =>
  ApiInstance.Tavio.patch(apiPath`/profiles/${profileId}/agreement`, agreement);

export const postBlockUser = (body: { blockedProfileId: string }) =>
  ApiInstance.Tavio.post<void>("/profiles/block", body);

export const postFollowUser = ({ profileId }: { profileId: string }) =>
  ApiInstance.Tavio.post<void>(apiPath`/profiles/${profileId}/follow`);

export type ProfileDonation = { userId: string; quantity: number };

/**
 * Renames the fields for the server: `{ userId: "a", quantity: 5 }` goes out as `{ receiverUserId:
 * "a", supportQuantity: 5 }`. `options` lets the caller add request settings such as headers.
 */
export const postProfileDonation = ({ userId, quantity }: ProfileDonation, options?: AxiosRequestConfig) =>
  ApiInstance.Tavio.post<void>(
    "/profiles/support",
    { receiverUserId: userId, supportQuantity: quantity },
    options,
  );

export type ProfileForm = Pick<ProfileChange, "nickname" | "introduction" | "profileImageUrl">;

/** Messages by field. Undefined when the form is valid. */
export type ProfileErrors = Record<string, string[]>;

/**
 * Field errors arrive as the answer's data, so a resolved promise alone does not mean that the
 * form is valid.
 */
export const postProfileValidation = (form: ProfileForm) =>
  ApiInstance.Tavio.post<ProfileErrors | undefined>("/profiles/validate-inputs", form);
