import type { ProfileChange } from "@/features/userProfile/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export type ProfileForm = Pick<ProfileChange, "nickname" | "introduction" | "profileImageUrl">;

/** What is wrong with each field; nothing when the form can be saved. */
export type ProfileFaults = Record<string, string[]>;

export const postProfileValidation = (form: ProfileForm) =>
  ApiInstance.Tavio.post<ProfileFaults | undefined>("/profiles/validate-inputs", form);
