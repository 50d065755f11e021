/*
 * Runs the shared follow mutation with `isFollow` fixed to true.
 */
import { type FollowPosition, useFollowMutation } from "./useFollowMutation";

export const usePostFollowUser = ({ position }: { position: FollowPosition }) =>
  useFollowMutation({ position, isFollow: true });
