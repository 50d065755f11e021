/*
 * Fetches the onboarding flag, wrapped in an object as hasOnboarding.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const getHasOnboarding = () =>
  ApiInstance.Tavio.get<{ hasOnboarding: boolean }>("/profiles/onboarding/check");
