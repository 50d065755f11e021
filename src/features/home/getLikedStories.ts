import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/createCursorPaginationQuery";
import type { SafetyFilter, StoryPage } from "./pages";

export const getLikedStories = (params: CursorParams & SafetyFilter) =>
  ApiInstance.Tavio.get<StoryPage>("/stories/me/liked", { params });
