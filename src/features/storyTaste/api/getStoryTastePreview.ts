import type { Story } from "@/features/content/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { stringifyQueryParams } from "@/services/http/stringifyQueryParams";

/** Some stories that go with these keywords. */
export const getStoryTastePreview = (params: { tagCodes: string[] }) =>
  ApiInstance.Tavio.get<{ stories?: Story[] }>(stringifyQueryParams("/story-taste/stories/preview", params));
