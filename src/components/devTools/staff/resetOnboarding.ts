/*
 * Sends no body and returns the promise for callers to await.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const resetOnboarding = () => ApiInstance.Tavio.post("/onboarding/reset");
