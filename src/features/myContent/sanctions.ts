import type { MyContentItem } from "./records";

type SanctionTexts = {
  /** The label of the button. It works once. */
  action: string;
  onlyOnce: string;
  guidance: string;
  description: string;
  /** Follows the work's name. */
  subject: string;
  warning: string;
  question: string;
  answer: string;
  getAlert: (kind: string) => string;
};

const GRACE = {
  action: "수정 제출",
  onlyOnce: "수정 제출은 한 번만 가능해요",
  warning: "24시간 안에 수정하지 않으면 이용이 제한될 수 있어요",
  question: "어떻게 제한을 방지할 수 있나요?",
  answer: "작품을 수정 후 수정 제출을 통해 제출해주세요. (중복 제출 불가)",
};

const TEXTS: Record<string, SanctionTexts> = {
  grace_period: {
    ...GRACE,
    guidance: "작품을 운영 정책에 따라 수정하신 후 제출해주세요.(중복 제출 불가)",
    description:
      "작품이 운영정책에 부합하지 않아 이용이\n제한될 예정이에요. 24시간 안에 수정 제출 해주시면\n빠르게 확인해드릴게요.",
    subject: "작품을",
    getAlert: (kind) => `위 ${kind}을 ${GRACE.warning}`,
  },
  grace_period_with_image_censor: {
    ...GRACE,
    guidance: "작품과 썸네일 운영 정책에 따라 수정하신 후\n제출해주세요. (중복 제출 불가)",
    description:
      "작품과 썸네일이 운영정책에 부합하지 않아 이용이\n제한될 예정이에요. 24시간 안에 수정 제출 해주시면\n빠르게 확인해드릴게요.",
    subject: "작품과 썸네일을",
    getAlert: (kind) => `위 ${kind}과 썸네일을 ${GRACE.warning}`,
  },
};

const RESTRICTED: SanctionTexts = {
  action: "해제 요청",
  onlyOnce: "해제 요청은 한 번만 가능해요",
  guidance: "작품을 수정 후 수정 확인 요청을 통해\n제출해 주세요. (중복 제출 불가)",
  description:
    "작품이 운영정책에 부합하지 않아 이용이 제한됐어요\n수정 후 해제 요청을 보내주시면 빠르게 확인해 드릴게요.",
  subject: "작품이",
  warning: "운영 정책에 의해 이용이 제한되었어요",
  question: "어떻게 제한을 해제할 수 있나요?",
  answer: "작품을 수정 후 해제 요청을 통해 제출해주세요. (중복 제출 불가)",
  getAlert: (kind) => `위 ${kind} 이용이 제한되었어요`,
};

/** Whether the author can still edit the work before it is restricted. */
export const hasGracePeriod = (status?: string): boolean =>
  status !== undefined && Object.hasOwn(TEXTS, status);

/** The texts for a work's `moderationStatus`. */
export const getSanctionTexts = (status?: string): SanctionTexts =>
  (hasGracePeriod(status) && TEXTS[status as string]) || RESTRICTED;

/** Whether a work is restricted, or will be unless its author edits it. */
export const isSanctioned = ({ status, moderationInfo }: MyContentItem): boolean =>
  status === "blocked" || hasGracePeriod(moderationInfo?.moderationStatus);
