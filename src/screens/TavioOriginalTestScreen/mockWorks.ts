/*
 * Supplies fixed works for trying out the list item, in three groups: states of the original
 * record, moderation states, and other cases such as adult conversion and link sharing. Each work
 * starts from the same private, active story and states just what differs, so an entry shows at a
 * glance what it is meant to test. The small records and the helper in the middle keep the
 * original variants alike across the groups.
 */
import type { MyContentItem } from "@/features/myContent/records";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { ENV } from "@/platform/env";

/**
 * The size is a suffix to the file name: an empty one gives portrait.webp, and _w200 gives
 * portrait_w200.webp.
 */
const at = (size: string) => `${ENV.IMAGE_URL}/stories/winter-duke/portrait${size}.webp`;
/**
 * w600 points to the same file as origin.
 */
const PICTURE = { origin: at(""), w200: at("_w200"), w600: at("") };

/**
 * The change is spread last and wins over the defaults. The merge is shallow, so a given original
 * or moderationInfo is taken whole. Keys must be unique within a group, because the screen uses
 * _id as its React key: blocked becomes content_blocked, and content_blocked becomes
 * content_content_blocked.
 */
const createBaseContent = (
  key: string,
  name: string,
  change: Partial<MyContentItem> = {},
): MyContentItem => ({
  _id: `content_${key}`,
  sourceId: `source_${key}`,
  name,
  type: CONTENT_CATEGORY.STORY,
  visibility: "private",
  status: "active",
  simpleDescription: "테스트용 콘텐츠 설명입니다.",
  tags: ["테스트", "타비오오리지널"],
  profileImage: PICTURE,
  totalMessageCount: 678,
  likeCount: 123,
  commentCount: 45,
  hasImage: true,
  isAdult: false,
  isConvertedToAdult: false,
  ...change,
});

/**
 * This and the next are values for original itself. They leave isBlocked and isEditBlocked
 * undefined, so a work shows those badges just when it sets them.
 */
const notSubmittable = { canSubmit: false, isOriginal: false };
const submittable = { canSubmit: true, isOriginal: false };
/**
 * Returns a whole change with original inside, so it is passed directly as the third argument. A
 * submitted work can't be submitted again, hence the notSubmittable base.
 */
const submitted = (submissionId: string, submissionStatus: "reviewing" | "completed") => ({
  original: { ...notSubmittable, submissionId, submissionStatus },
});

/**
 * Works that give no original, such as those in the moderation group, also exercise the case of a
 * missing record. The two completed works differ in their names and ids alone, as the record
 * carries no verdict.
 */
export const MOCK_GROUPS: { id: string; title: string; description: string; works: MyContentItem[] }[] = [
  {
    id: "tavio-original-status",
    title: "타비오 오리지널 상태별 테스트",
    description: "TavioOriginalStatus 6가지 상태 확인",
    works: [
      createBaseContent("public", "공개 콘텐츠", { original: notSubmittable, visibility: "public" }),
      createBaseContent("can_submit", "오리지널 신청 가능", { original: submittable }),
      createBaseContent("reviewing", "심사 진행 중", submitted("submission_reviewing_123", "reviewing")),
      createBaseContent("completed_approved", "심사 완료 (승인)", submitted("test_approved", "completed")),
      createBaseContent("completed_rejected", "심사 완료 (거절)", submitted("test_rejected", "completed")),
      createBaseContent("blocked", "재심사 차단됨", { original: { ...submittable, isBlocked: true } }),
      createBaseContent("tavio_original", "타비오 오리지널", {
        original: { ...notSubmittable, isOriginal: true },
      }),
      createBaseContent("tavio_original_edit_blocked", "타비오 오리지널 (수정 차단)", {
        original: { canSubmit: false, isEditBlocked: true, isOriginal: true },
      }),
    ],
  },
  {
    id: "moderation-status",
    title: "콘텐츠 차단/유예 상태 테스트",
    description: "moderationInfo 관련 상태 확인",
    works: [
      createBaseContent("content_blocked", "운영정책 위반 콘텐츠", {
        status: "blocked",
        moderationInfo: {
          blockedAt: "2025-01-20T10:00:00Z",
          blockedReason: "운영정책 위반으로 차단되었습니다.",
          blockedType: "policy_violation",
          moderationStatus: "standard",
        },
      }),
      createBaseContent("grace_period", "곧 차단 예정", {
        moderationInfo: {
          blockedReason: "민감한 콘텐츠가 포함되어 있습니다.",
          gracePeriodExpiresAt: "2025-01-25T10:00:00Z",
          moderationStatus: "grace_period",
        },
      }),
      createBaseContent("grace_period_image", "이미지 검열됨", {
        moderationInfo: {
          blockedReason: "부적절한 이미지가 포함되어 있습니다.",
          gracePeriodExpiresAt: "2025-01-25T10:00:00Z",
          moderationStatus: "grace_period_with_image_censor",
        },
      }),
    ],
  },
  {
    id: "other-scenarios",
    title: "기타 시나리오 테스트",
    description: "민감 콘텐츠 전환, 캐릭터 타입, 링크 공개 등",
    works: [
      createBaseContent("converted_adult", "성인 콘텐츠로 전환됨", {
        isAdult: true,
        isConvertedToAdult: true,
      }),
      createBaseContent("character_type", "캐릭터 타입 콘텐츠", {
        original: submittable,
        type: CONTENT_CATEGORY.CHARACTER,
      }),
      createBaseContent("linkonly", "링크 공개 콘텐츠", { original: notSubmittable, visibility: "linkonly" }),
      createBaseContent("linkonly_can_submit", "링크 공개 + 신청 가능", {
        original: submittable,
        visibility: "linkonly",
      }),
    ],
  },
];
