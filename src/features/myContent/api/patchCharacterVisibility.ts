/*
 * Changes the visibility of one character with a single PATCH.
 */
import type { ContentVisibility } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = { characterId: string; visibility: ContentVisibility };

/**
 * The rest pattern keeps characterId out of the body, which is then just { visibility }.
 */
export const patchCharacterVisibility = ({ characterId, ...body }: Params) =>
  ApiInstance.Tavio.patch<void>(apiPath`/characters/${characterId}/visibility`, body);
