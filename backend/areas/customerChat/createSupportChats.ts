import { randomUUID } from "node:crypto";
import { isGoingOn } from "../../talk/afterCry";
import { findNeed } from "../../talk/findCare";
import { hearHarm } from "../../talk/hearHarm";
import { spokenHelp } from "../../talk/spokenHelp";
import { type Offers, stayWith } from "../../talk/stayWith";

export type SupportMessage = { from: "agent" | "member"; text: string };
type SupportChat = { profile: Record<string, unknown>; messages: SupportMessage[] };

/** First to a member who has cried for help. */
const OFFERS: Offers = {
  crisis: [
    "지금 혼자 계세요? 저희보다 먼저 도와드릴 분들이 있어요. 자살예방 상담전화 109는 밤에도 사람이 받아요. 가까운 분께도 와 달라고 해 주세요.",
  ],
  danger: [
    "말씀해 주셔서 고마워요. 잘못은 그렇게 한 사람에게 있어요. 지금 위험하면 먼저 112에 전화해 주세요. 문자로 보내도 받아요. 여성긴급전화 1366과 청소년전화 1388도 밤새 받아요.",
  ],
};

/** A question about the service or an order's number, which no cry for help can be taken for. */
const SERVICE =
  /(?<!인생 ?|삶 ?)(?:환불|결제|페빗|코인|이용권|구독|탈퇴|로그인|비밀번호|본인 ?인증|성인 ?인증|계정|앱|알림).*(?:\?|어떻게|언제|어디서|왜|돼요|되나요|안 ?[돼되]|해 ?주세요|하고 ?싶어요|하려고요|할게요|인가요)|주문 ?번호.*\d|^[\w.-]*\d{4}[\w.-]*$/;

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
      const told = messages.map((message) => message.text).join("\n");
      const help = care && stayWith(OFFERS, told, care, spokenHelp).join(" ");
      if (!help && isGoingOn(text)) return "네, 이어서 도와드릴게요. 문의하실 내용을 적어 주세요.";
      if (help && (hearHarm(text) || !SERVICE.test(text))) return help;
      const answer =
        ANSWERS.find(([words]) => words.test(text))?.[1] ??
        "말씀해 주셔서 고마워요. 담당자가 확인하고 30분 안에 답해 드릴게요.";
      return help ? `${answer}\n\n${help}` : answer;
    },
  };
}
