import { randomUUID } from "node:crypto";
import { chooseOldest } from "../../talk/chooseOldest";
import { findNeed } from "../../talk/findCare";
import { type CompanyWords, keepCompany } from "../../talk/keepCompany";

export type SupportMessage = { from: "agent" | "member"; text: string };
type SupportChat = { profile: Record<string, unknown>; messages: SupportMessage[] };

const CALL_109 =
  "지금 혼자 계세요? 저희보다 먼저 도와드릴 분들이 있어요. 자살예방 상담전화 109는 밤에도 사람이 받아요. 가까운 분께도 와 달라고 해 주세요.";

/** To a member who has cried for help. */
const HELP: CompanyWords = {
  harm: {
    done: [
      "지금 바로 119에 전화해 주세요. 저희보다 먼저예요. 그다음엔 자살예방 상담전화 109가 밤새 같이 있어 줘요. 가까운 분도 불러 주세요.",
      "119에 연락하셨어요? 괜찮은 것 같아도 꼭 확인을 받으셔야 해요. 말하기 어려우시면 문자로 주소만 보내셔도 와요.",
    ],
    crisis: [CALL_109],
    danger: [
      "말씀해 주셔서 고마워요. 잘못은 그렇게 한 사람에게 있어요. 지금 위험하면 먼저 112에 전화해 주세요. 문자로 보내도 받아요. 여성긴급전화 1366과 청소년전화 1388도 밤새 받아요.",
    ],
    worry: [CALL_109],
  },
  company: {
    stay: [
      "네, 읽고 있어요. 순서 없이 천천히 말씀하셔도 돼요.",
      "많이 힘드셨겠어요. 가까운 한 분께 ‘와 줘’라고만 보내 보시면 어떨까요? 설명은 나중에 하셔도 돼요.",
      "문의는 나중에 하셔도 괜찮아요. 더 하고 싶은 말씀이 있으면 여기 남겨 주세요.",
    ],
    unreached: [
      "한 번만 더 걸어 봐 주세요. 통화 중이면 1577-0199도 밤새 받아요. 급하면 119예요.",
      "가까운 다른 분께도 연락해 봐 주세요. 그동안 여기 계속 적으셔도 돼요.",
    ],
    help: ["네, 먼저 다녀오세요. 문의는 그대로 남아 있어요."],
    safe: ["정말 다행이에요. 잘하셨어요. 오늘은 곁에 있는 분께 기대셔도 돼요."],
    calm: ["네, 알겠어요. 힘드시면 언제든 다시 말씀해 주세요. 문의하실 내용도 이어서 도와드릴게요."],
  },
};

const ANSWERS: [RegExp, string][] = [
  [/환불|결제|취소/, "결제 내역을 확인해 볼게요. 주문 번호가 있으면 함께 알려 주세요."],
  [/페빗|코인/, "페빗가 언제 줄거나 늘었는지 알려 주시면 이용내역과 맞춰 볼게요."],
  [/인증|성인/, "인증 상태를 살펴볼게요. MY > 개인 맞춤 설정에서 다시 인증해 보셨나요?"],
  [/신고|욕|괴롭/, "불편을 겪으셨군요. 해당 작품이나 댓글의 이름을 알려 주시면 바로 확인할게요."],
];

/** The messenger of the customer-chat service: a member's talk, and what the app told about them. */
export function createSupportChats() {
  const chats = new Map<string, SupportChat>();
  const sessions = new Map<string, string>();
  return {
    boot(memberId: string): string {
      if (!chats.has(memberId)) {
        const hello = "안녕하세요, 타비오 고객센터예요. 무엇을 도와드릴까요?";
        chats.set(memberId, { profile: {}, messages: [{ from: "agent", text: hello }] });
      }
      const session = randomUUID();
      sessions.set(session, memberId);
      return session;
    },
    find: (session: string) => chats.get(sessions.get(session) ?? ""),
    /** The answer to the newest of a member's messages. */
    answer(messages: SupportMessage[]): string {
      const said = messages
        .filter(({ from }) => from === "member")
        .map(({ text }) => ({ role: "user" as const, content: text }));
      const text = said.pop()?.content ?? "";
      const care = findNeed(said, text);
      if (care) {
        const told = messages.map((message) => message.text);
        return chooseOldest(told.join("\n"), keepCompany(HELP, care, told)) ?? CALL_109;
      }
      return (
        ANSWERS.find(([words]) => words.test(text))?.[1] ??
        "말씀해 주셔서 고마워요. 담당자가 확인하고 30분 안에 답해 드릴게요."
      );
    },
  };
}
