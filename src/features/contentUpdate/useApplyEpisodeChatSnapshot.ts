/*
 * Wraps the story chat's update request in a mutation that takes the chat id; passed options come
 * last.
 */
import { type UseMutationOptions, useMutation } from "@tanstack/react-query";
import { postApplyEpisodeChatSnapshot } from "./api/postApplyEpisodeChatSnapshot";

export const useApplyEpisodeChatSnapshot = (options?: UseMutationOptions<unknown, Error, string>) =>
  useMutation({ mutationFn: postApplyEpisodeChatSnapshot, ...options });
