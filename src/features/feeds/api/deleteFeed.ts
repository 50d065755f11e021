import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export const deleteFeed = (feedId: string) => ApiInstance.Tavio.delete<void>(apiPath`/feeds/${feedId}`);
