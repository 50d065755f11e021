/*
 * Wraps postRandomNickname in a mutation, so nothing is sent until the caller runs it.
 */
import { useMutation } from "@tanstack/react-query";
import { postRandomNickname } from "./api/postRandomNickname";

export const usePostRandomNickname = () => useMutation({ mutationFn: postRandomNickname });
