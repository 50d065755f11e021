/*
 * Fetches the keyword groups to choose from; `tags` may be absent.
 */
import type { StoryTasteTagGroup } from "@/features/storyTaste/records";
import { ApiInstance } from "@/services/http/ApiInstance";

export const getStoryTasteTags = () =>
  ApiInstance.Tavio.get<{ tags?: StoryTasteTagGroup[] }>("/story-taste/tags");
