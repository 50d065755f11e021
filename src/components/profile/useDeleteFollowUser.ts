/*
 * Fixes the follow mutation to unfollowing, leaving only the position open.
 */
import { type FollowPosition, useFollowMutation } from "./useFollowMutation";

export const useDeleteFollowUser = ({ position }: { position: FollowPosition }) =>
  useFollowMutation({ position, isFollow: false });
