/*
 * Posts without a body and leaves failures to the caller.
 */
import { ApiInstance } from "@/services/http/ApiInstance";

export const postStorySeriesReset = () => ApiInstance.Tavio.post("/story-series/reset");
