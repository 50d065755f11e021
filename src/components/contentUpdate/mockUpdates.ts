/**
 * Sample updates and analytics parameters for the catalogue, covering an update with a note, one
 * without, one with a long note, and a chat that is already up to date.
 */
const MOCK_RELEASE_NOTE_SHORT = "대사 톤을 살짝 부드럽게 바꿨어요.";
/**
 * The empty strings become blank lines once joined, giving a note of several paragraphs.
 */
const MOCK_RELEASE_NOTE_LONG = [
  MOCK_RELEASE_NOTE_SHORT,
  "",
  "- 캐릭터 프로필을 다듬었어요",
  "- 시작 설정 일부를 새로 썼어요",
  "- 엔딩 카드를 하나 더했어요",
  "",
  "자세한 내용은 플레이하면서 찾아보세요!",
].join("\n");

const RELEASED_AT = "2026-04-19T10:00:00.000Z";

export const MOCK_CHAT_UPDATE_INFO_OPTIONAL = {
  fromVersion: 1,
  toVersion: 2,
  releaseNote: MOCK_RELEASE_NOTE_SHORT,
  releasedAt: RELEASED_AT,
};
export const MOCK_CHAT_UPDATE_INFO_OPTIONAL_WITHOUT_NOTE = {
  fromVersion: 1,
  toVersion: 2,
  releasedAt: RELEASED_AT,
};
export const MOCK_CHAT_UPDATE_INFO_FORCE = {
  fromVersion: 1,
  toVersion: 2,
  releaseNote: MOCK_RELEASE_NOTE_LONG,
  releasedAt: RELEASED_AT,
};
/**
 * Overrides fromVersion to equal toVersion, 2, so nothing is left to apply.
 */
export const MOCK_CHAT_APPLIED_LATEST = { ...MOCK_CHAT_UPDATE_INFO_OPTIONAL, fromVersion: 2 };
/**
 * Has no fromVersion, as on a work's page.
 */
export const MOCK_CONTENT_UPDATE_INFO = {
  toVersion: 2,
  releaseNote: MOCK_RELEASE_NOTE_SHORT,
  releasedAt: "2026-01-26T09:00:00.000Z",
};

const WORK = { character_id: "mock-character-id", character_name: "mock-character-name" };

export const MOCK_CHAT_ROOM_EVENT_PARAMS = {
  ...WORK,
  entry_point: "chat_room",
  feature_name: "single_character",
  service_detail: "chat",
};
export const MOCK_CONTENT_DETAIL_EVENT_PARAMS = {
  ...WORK,
  entry_point: "content_detail",
  feature_name: "character",
  service_detail: "home",
};
