/*
 * Requests for chat settings, chat models and situation images, all sent through the same HTTP
 * instance. Settings are read as a whole and written in part. A picture takes two steps:
 * generating gives a `requestId`, with which its status is then asked for.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiInstance } from "@/services/http/ApiInstance";
import type {
  ChatDefaultSetting,
  ChatGlobalSetting,
  ChatModel,
  ChatModelV2,
  ModelServiceType,
  SituationImage,
  SituationImageTarget,
} from "./records";

/**
 * The target and the image's id travel in the body of a POST.
 */
export const deleteSituationImage = (image: SituationImageTarget & { imageId: string }) =>
  ApiInstance.TavioGen.post<void>("/situation-images/delete", image);

export const getChatDefaultSetting = () =>
  ApiInstance.TavioGen.get<ChatDefaultSetting>("/v3/chats/default-chat-setting");

export const getChatGlobalSetting = () =>
  ApiInstance.TavioGen.get<ChatGlobalSetting>("/v3/chats/global-chat-setting");

export const getChatModelV2 = (params: { serviceType: ModelServiceType }) =>
  ApiInstance.TavioGen.get<{ models: ChatModelV2[] }>("/v2/chat-models", { params });

/**
 * Without a `storyId`, axios leaves the parameter out of the query string.
 */
export const getChatModelV3 = (params: { serviceType: ModelServiceType; storyId?: string }) =>
  ApiInstance.TavioGen.get<{ models: ChatModel[] }>("/v3/chat-models", { params });

/**
 * Needs the `requestId` from `postGenerateSituationImage` together with the target, and gives only
 * the status.
 */
export const getSituationImageStatus = (params: SituationImageTarget & { requestId: string }) =>
  ApiInstance.TavioGen.get<Pick<SituationImage, "status">>("/situation-images/status", { params });

/** Changes the fields that are given. */
export const postChatDefaultSetting = (setting: Partial<ChatDefaultSetting>) =>
  ApiInstance.TavioGen.post("/v3/chats/default-chat-setting", setting);

/** Changes the fields that are given. */
export const postChatGlobalSetting = (setting: Partial<ChatGlobalSetting>) =>
  ApiInstance.TavioGen.post("/v3/chats/global-chat-setting", setting);

/**
 * `options` reaches axios unchanged, so a caller can set headers or a timeout for this request.
 */
export const postGenerateSituationImage = (target: SituationImageTarget, options?: AxiosRequestConfig) =>
  ApiInstance.TavioGen.post<{ requestId: string }>("/situation-images/generate", target, options);
