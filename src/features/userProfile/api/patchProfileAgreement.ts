/*
 * Saves one agreement of a profile: `isAgreed` and `type` form the body, and the id is split off
 * for the path.
 */
import type { AgreementType } from "@/features/userProfile/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export type ProfileAgreement = { profileId: string; isAgreed: boolean; type: AgreementType };

export const patchProfileAgreement = ({ profileId, ...agreement }: ProfileAgreement) =>
  ApiInstance.Tavio.patch(apiPath`/profiles/${profileId}/agreement`, agreement);
