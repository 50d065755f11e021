/*
 * Describes the toast showcase as data: section titles map to groups, and groups hold demos whose
 * toasts are plain option objects. Small factories build the repeated shapes, while demos that
 * need several toasts or delays are written out in full. Nothing is shown while the module loads;
 * the alerts and hideToast sit in callbacks that wait for the toast to call them. The order of the
 * entries is the order in which a reader of DEMOS meets them.
 */
import type { ButtonProps } from "@/components/common/design/Button";
import type { ToastOptions } from "@/components/common/design/toast/records";
import { hideToast } from "@/components/common/design/toast/showToast";
import { systemAlert } from "@/platform/systemUi";

/**
 * One button and the toasts that a press on it sets off, in array order.
 */
export type Demo = {
  /**
   * Text of the button and also its React key, so two demos in a group can't share a label.
   */
  label: string;
  variant: ButtonProps["variant"];
  /** `after`: delay in milliseconds. */
  toasts: (ToastOptions & { after?: number })[];
};

/**
 * The title doubles as a React key within its section. A group without a description shows just
 * the title above its buttons.
 */
type Group = { title: string; description?: string; demos: Demo[] };

/**
 * Returns a callback instead of alerting directly; otherwise the alert would appear while DEMOS is
 * being built.
 */
const say = (title: string, message: string) => () => systemAlert(title, message);
/**
 * Like `say`, but also hides the toast, for action buttons whose press settles the matter. The
 * hide follows the systemAlert call and does not depend on which button the user picks in the
 * alert.
 */
const answer = (title: string, message: string) => () => {
  systemAlert(title, message);
  hideToast();
};

/**
 * Wraps a single toast without a delay. `plain("A", "primary", { title: "B" })` gives `{ label:
 * "A", variant: "primary", toasts: [{ title: "B" }] }`, which is shown as soon as the button is
 * pressed.
 */
const plain = (label: string, variant: Demo["variant"], toast: ToastOptions): Demo => ({
  label,
  variant,
  toasts: [toast],
});

/**
 * `as const` keeps the literal types "close" and "error"; widened to string, the spreads below
 * would no longer fit ToastOptions. It is spread first, so a demo can still override either field.
 */
const alarm = { type: "close", variant: "error" } as const;
const SWIPE_UP = "위로 스와이프해서 닫아보세요";

/**
 * Keys are the section headings and keep their written order because none looks like an integer; a
 * key such as "2" would jump to the front. Delays appear in two demos: the stacked alerts come at
 * 0, 100 and 200 ms, and the replacement demo sends its second message 500 ms after the first,
 * long enough to see the first one.
 */
export const DEMOS: Record<string, Group[]> = {
  "Type 1: Text Only": [
    {
      title: "Basic Status Notifications",
      description: "간단한 성공/에러 메시지. 센터 정렬, 자동 닫힘 (1.8초), 새 토스트가 이전 것을 즉시 대체.",
      demos: [
        plain("이미지 저장됨", "primary", { title: "이미지가 저장되었습니다" }),
        plain("메시지 복사됨", "primary", { title: "메시지가 복사되었습니다" }),
        plain("좋아요 등록", "primary", { title: "좋아요를 눌렀습니다" }),
      ],
    },
    {
      title: "Error Variant",
      demos: [plain("업로드 실패", "secondary", { title: "업로드에 실패했습니다", variant: "error" })],
    },
    {
      title: "Different Positions",
      demos: [
        plain("Top Position", "outline", { title: "상단에 표시됩니다", position: "top" }),
        plain("Bottom Position", "outline", { title: "하단에 표시됩니다", position: "bottom" }),
      ],
    },
  ],
  "Type 2: Button": [
    {
      title: "Undo Pattern",
      description: "actionLabel만 제공하면 자동으로 Type 2로 추론됨. 좌측 정렬, 우측에 액션 버튼.",
      demos: [
        plain("삭제 (실행 취소)", "primary", {
          title: "메시지가 삭제되었습니다",
          actionLabel: "실행 취소",
          onActionPress: answer("실행 취소", "삭제가 취소되었습니다"),
        }),
        plain("변경 사항 저장됨", "primary", {
          title: "변경사항이 저장되었습니다",
          actionLabel: "실행 취소",
          onActionPress: answer("실행 취소", "변경사항이 되돌려졌습니다"),
        }),
      ],
    },
    {
      title: "Retry on Error",
      demos: [
        plain("네트워크 오류", "secondary", {
          title: "요청에 실패했습니다",
          variant: "error",
          actionLabel: "다시 시도",
          onActionPress: answer("다시 시도", "재시도 중..."),
        }),
      ],
    },
    {
      title: "View Details",
      demos: [
        plain("업데이트 완료", "primary", {
          title: "업데이트가 완료되었습니다",
          actionLabel: "자세히 보기",
          onActionPress: answer("자세히 보기", "업데이트 내역을 확인합니다"),
        }),
      ],
    },
  ],
  "Type 3: Close": [
    {
      title: "Single Critical Alert",
      description: "type: 'close'를 명시하면 우측에 X 버튼만 표시. 자동 닫힘 없음 (사용자가 직접 닫아야 함).",
      demos: [
        plain("대화 모드 일시 사용 불가", "secondary", {
          ...alarm,
          title: "대화 모드를 일시적으로 사용할 수 없습니다",
          onClose: say("닫기", "사용자가 알림을 닫았습니다"),
        }),
        plain("업데이트 필요", "secondary", { ...alarm, title: "앱 업데이트가 필요합니다" }),
      ],
    },
    {
      title: "Multiple Stacked Alerts (12px gap)",
      description: "Type 3 토스트는 여러 개가 동시에 표시될 수 있으며, 12px 간격으로 쌓임.",
      demos: [
        {
          label: "Show 3 Stacked Alerts",
          variant: "brand",
          toasts: [
            { ...alarm, title: "세션이 만료되었습니다" },
            { ...alarm, title: "네트워크 연결이 불안정합니다", after: 100 },
            { ...alarm, title: "서버 점검 중입니다", after: 200 },
          ],
        },
      ],
    },
  ],
  "Advanced Features": [
    {
      title: "Custom Timeout Override",
      description: "기본값: Type 1/2는 1.8초, Type 3는 null (수동 닫기). timeout으로 덮어쓸 수 있음.",
      demos: [
        plain("Custom Timeout (5s)", "brand", { title: "5초 후 자동으로 닫힙니다", timeout: 5000 }),
        plain("No Auto-Close (null)", "outline", { title: "수동으로만 닫을 수 있습니다", timeout: null }),
      ],
    },
    {
      title: "onClose Callback",
      demos: [
        plain("With onClose Alert", "primary", {
          title: "닫을 때 알림이 표시됩니다",
          onClose: say("onClose", "토스트가 닫혔습니다!"),
        }),
      ],
    },
  ],
  "Special Demos": [
    {
      title: "Toast Replacement Behavior",
      description: "Type 1/2는 새 토스트가 이전 것을 즉시 대체. Type 3는 쌓임.",
      demos: [
        {
          label: "Replace Active Toast",
          variant: "brand",
          toasts: [
            { title: "첫 번째 메시지" },
            { title: "두 번째 메시지 (첫 번째를 즉시 대체)", after: 500 },
          ],
        },
      ],
    },
  ],
  "Gesture Dismiss": [
    {
      title: "Swipe to Dismiss",
      description:
        "모든 토스트 타입에서 스와이프로 닫을 수 있습니다. Top 위치는 위로, Bottom 위치는 아래로 스와이프하세요.",
      demos: [
        plain("Type 1 (Swipe Up)", "primary", { title: SWIPE_UP, position: "top" }),
        plain("Type 2 (Swipe Up)", "primary", {
          title: SWIPE_UP,
          position: "top",
          actionLabel: "실행 취소",
          onActionPress: say("Undo", "Action cancelled"),
        }),
        plain("Type 3 (Swipe Up)", "secondary", { ...alarm, title: SWIPE_UP, position: "top" }),
        plain("Bottom Position (Swipe Down)", "outline", {
          title: "아래로 스와이프해서 닫아보세요",
          position: "bottom",
        }),
      ],
    },
  ],
};
