/*
 * Gives the folder feature's analytics events their names and turns camelCase arguments into the
 * snake_case properties that are sent. The event methods pass through logEvent, which adds the
 * feature name and hands over to Analytics. Two small mappers keep the properties of a folder unit
 * and of a chat's location alike wherever they occur.
 */
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";

type FolderUnit = {
  chatCount: number;
  folderId: string;
  folderName: string;
  impId: string;
  index: number;
  isPinned: boolean;
};

type ChatLocation = {
  /** Empty outside a folder. */
  folderId: string;
  isInFolder: boolean;
};

/**
 * Shared by the impression and the click of a unit, so both events carry the same properties and
 * can be matched by imp_id.
 */
const describeUnit = ({ chatCount, folderId, folderName, impId, index, isPinned }: FolderUnit) => ({
  chat_count: chatCount,
  folder_id: folderId,
  folder_name: folderName,
  imp_id: impId,
  index,
  is_for_funnel: false,
  is_pinned: isPinned,
});
const getLocationProperties = ({ folderId, isInFolder }: ChatLocation) => ({
  folder_id: folderId,
  is_in_folder: isInFolder,
});

// biome-ignore lint/complexity/noStaticOnlyClass: groups the events of one feature
export class ChatFolderAnalytics {
  /**
   * The given properties are spread last, so a feature_name among them would replace "character".
   */
  static logEvent(name: string, properties: EventProperties = {}) {
    Analytics.logEvent(name, { feature_name: "character", ...properties });
  }

  static logImpFolderUnit(unit: FolderUnit) {
    ChatFolderAnalytics.logEvent("imp_folder_unit", describeUnit(unit));
  }

  static logClickFolderUnit(unit: FolderUnit) {
    ChatFolderAnalytics.logEvent("click_folder_unit", describeUnit(unit));
  }

  static logClickFolderCreateBtn({ isEmpty }: { isEmpty: boolean }) {
    ChatFolderAnalytics.logEvent("click_folder_create_btn", { is_empty: isEmpty });
  }

  /**
   * Whatever is left after btnType and chatCount is the location, which is mapped separately.
   */
  static logClickFolderChatManageBtn({
    btnType,
    chatCount,
    ...location
  }: ChatLocation & { btnType: "move" | "delete"; chatCount: number }) {
    ChatFolderAnalytics.logEvent("click_folder_chat_manage_btn", {
      btn_type: btnType,
      chat_count: chatCount,
      ...getLocationProperties(location),
    });
  }

  static logImpFolderChatMoveModal(location: ChatLocation) {
    ChatFolderAnalytics.logEvent("imp_folder_chat_move_modal", getLocationProperties(location));
  }

  /**
   * A move to folder "a" sends to_folder_id "a" and a move with a null target sends "chat_list",
   * while a cancel sends an empty string whatever the target is.
   */
  static logClickFolderChatMoveModalBtn({
    btnType,
    chatCount,
    targetFolderId = null,
    ...location
  }: ChatLocation & { btnType: "move" | "cancel"; chatCount: number; targetFolderId?: string | null }) {
    ChatFolderAnalytics.logEvent("click_folder_chat_move_modal_btn", {
      btn_type: btnType,
      chat_count: chatCount,
      ...getLocationProperties(location),
      to_folder_id: btnType === "move" ? ChatFolderAnalytics.toTargetFolderIdValue(targetFolderId) : "",
    });
  }

  static logClickFolderDeleteModalBtn(answer: {
    btnType: "delete" | "cancel";
    entryPoint: "in_folder" | "folder_list";
    folderCount: number;
    folderId: string;
    isSelectAll: boolean;
  }) {
    ChatFolderAnalytics.logEvent("click_folder_delete_modal_btn", {
      btn_type: answer.btnType,
      entry_point: answer.entryPoint,
      folder_count: answer.folderCount,
      folder_id: answer.folderId,
      is_select_all: answer.isSelectAll,
    });
  }

  static logClickFolderAutoOrganizePreviewExpandBtn(folder: { tmpFolderId: string; isExpanded: boolean }) {
    ChatFolderAnalytics.logEvent("click_folder_auto_organize_preview_expand_btn", {
      folder_id: folder.tmpFolderId,
      is_expanded: folder.isExpanded,
    });
  }

  /**
   * Empty ids are dropped before joining: ["a", "", "b"] gives "a,b", and an empty list gives an
   * empty string.
   */
  static joinFolderIds(ids: string[]): string {
    return ids.filter(Boolean).join(",");
  }

  /**
   * Only null stands for the chat list; an empty string is passed on unchanged.
   */
  static toTargetFolderIdValue(targetFolderId: string | null): string {
    return targetFolderId ?? "chat_list";
  }
}
