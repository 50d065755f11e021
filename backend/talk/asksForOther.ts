/** Whoever is named last before "이름" or "누구": "소라는", "저 고양이", "이안 씨는". */
const OWNER =
  /(?<![가-힣A-Za-z])([가-힣A-Za-z]+?)(?: [씨님])?(?:이?[은는가]|이|의|이?란)?(?: (?:진짜|정말|본래|원래|대체|도대체))* ?(?:이름|성함|누구)/;
/** Whom one talks to, and words that name nobody. */
const MEANT =
  /^(?:너|넌|네|니|너희|당신|그쪽|그대|자네|귀하|본인|거기|오빠|언니|형|누나|아저씨|아가씨|아줌마|전하|폐하|저하|마마|진짜|정말|본래|원래|대체|도대체|혹시|근데|그런데|그래서|그럼|그러면|그나저나|그리고|아니|저기|안녕|이제|먼저|일단|아직|우선|참|아|어|음|야|저|왜)$|(?<!아버|어머|부모|형수|아드|따)님$|(?:요|데|니다|시오)$/;

/** Whether a message is about the name of somebody else than who hears it: "소라는 누구예요?", "고양이 이름이 뭐예요?" */
export function asksForOther(message: string, hearer = ""): boolean {
  const owner = OWNER.exec(message)?.[1];
  return owner !== undefined && !MEANT.test(owner) && !(owner.length > 1 && hearer.includes(owner));
}
