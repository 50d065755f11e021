import { ApiInstance } from "@/services/http/ApiInstance";

/** Begins a story; the answer is the draft's id. */
export const postTempStory = () => ApiInstance.Tavio.post<string>("/temp-stories");
