/*
 * Wraps the validation request as a mutation; callers handle its outcome themselves.
 */
import { useMutation } from "@tanstack/react-query";
import { postProfileValidation } from "./api/postProfileValidation";

export const useValidateProfile = () => useMutation({ mutationFn: postProfileValidation });
