/*
 * Wraps the step report in a mutation, which succeeds without waiting for the status refresh.
 */
import { useMutation } from "@tanstack/react-query";
import { reportWelcomeMissionStep } from "./reportWelcomeMissionStep";

export const usePostWelcomeMission = () => useMutation({ mutationFn: reportWelcomeMissionStep });
