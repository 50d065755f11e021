/*
 * Wraps the party's update request in a mutation that takes the party's id; passed options come
 * last.
 */
import { type UseMutationOptions, useMutation } from "@tanstack/react-query";
import { postApplyPartyChatSnapshot } from "./api/postApplyPartyChatSnapshot";

export const useApplyPartyChatSnapshot = (options?: UseMutationOptions<unknown, Error, string>) =>
  useMutation({ mutationFn: postApplyPartyChatSnapshot, ...options });
