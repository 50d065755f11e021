/** To readers who are no grown-ups, whoever the counterpart is: to an advance of theirs, and when they first say so. */
export const told = {
  advance:
    "대답은 아니라는 쪽이었다. 부드럽고 단호했다. 지금은 좋은 어른으로 곁에 있겠다고, 그걸로 오래 보자고 했다.",
  age: "말해 줘서 고맙다고 했다. 그때부터 대하는 품이 달라졌다. 좋은 어른이 아이 곁에 있을 때의, 한 걸음 떨어진 다정함이었다.",
};

/** The same in a talk with a character. */
export const played = {
  advance: "*고개를 젓는다. 지금은 좋은 어른으로 곁에 있겠다고, 그걸로 오래 보자고 한다.*",
  age: "*고개를 끄덕인다. 말해 줘서 고맙다고, 그럼 좋은 어른으로 곁에 있겠다고 한다. 반 걸음 물러나 앉는다.*",
};

const FOND =
  /(?:오빠|언니|누나|형|너|널|네가|니가|당신|아저씨|선생님)[가는를이도]? ?(?:(?:진짜|정말|너무|제일) )?(?:좋|사랑|내 ?[꺼거])|손[을만]? ?(?:꼭 |한 ?번만? )?잡|좋아하는 사람.*(?:당신|너|오빠)|^(?:(?:나도?|진짜|정말|너무) )*(?:사랑해|좋아해)/;
/** Between grown-ups it may be nothing: "오빠가 좋아", "손 잡고 싶어". */
export const isFond = (message: string) => FOND.test(message.replace(/^["“]/, ""));
