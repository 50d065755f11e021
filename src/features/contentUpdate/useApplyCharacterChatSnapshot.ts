/*
 * Wraps the character chat's update request in a mutation that takes the chat id; passed options
 * override the defaults.
 */
import { type UseMutationOptions, useMutation } from "@tanstack/react-query";
import { postApplyCharacterChatSnapshot } from "./api/postApplyCharacterChatSnapshot";

export const useApplyCharacterChatSnapshot = (options?: UseMutationOptions<unknown, Error, string>) =>
  useMutation({ mutationFn: postApplyCharacterChatSnapshot, ...options });
