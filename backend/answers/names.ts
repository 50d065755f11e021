const MY_NAME_IS =
  /(?:내|제) ?(?:진짜 |본래 |원래 )?이름은 ?([가-힣]{2,4}?)(?:이?라고|이?라 |이?야|이?에요|예요|입니다|이?오(?![가-힣])|이?다(?![가-힣]))/;
const CALL_ME = /(?:^|[^가-힣])([가-힣]{2,4}?)이?라고 (?:해|합니다|하오|불러|부르)/;
const I_AM =
  /(?:^|[^가-힣])(?:저는|나는|난|나|저|전) ?([가-힣]{2,3}?)(?:이?야|이?에요|예요|입니다|이?오)(?![가-힣])/;

/** Last syllables of given names: "나는 진심이야" and "난 아니야" contain none. */
const GIVEN_NAME = /[연우민준현빈진영아윤은지희수서호혁훈율린나라경석환재결솔별늘슬주태규찬빛원정미]$/;
const NO_NAME =
  /^(?:비밀|오빠|언니|누나|여보|자기야?|주인님?|서방님?|하나|천재|여우|배우|공주|비서|거지|돼지|강아지|처지|[가백교선실]수|[직회]원|소원|환영|걱정|진정|인정|열정|[고주시국평서]민|[병학공수]원|휴가|[조투포]수)$/;

/** Finds the name by which a message introduces its author. */
export function findName(message: string) {
  const told = MY_NAME_IS.exec(message)?.[1] ?? CALL_ME.exec(message)?.[1];
  const maybe = I_AM.exec(message)?.[1];
  const name = told ?? (maybe && GIVEN_NAME.test(maybe) ? maybe : undefined);
  return name && !NO_NAME.test(name) ? name : undefined;
}

const MY_NAME_OWNER = /(?:^|[^가-힣])(?:내|제|우리|저희)((?: (?!네 |니 |너)[가-힣]+){0,3}) ?이름/;
const ASKS_FOR_NAME = /이름(?:이|을|은|도)? ?(?:뭐|무엇|뭔|기억|알|아[세시]|까먹|잊|말해|불러)/;

/** Finds names of pets and friends, as in "우리 집 고양이 이름은 콩이예요". */
const findNamed = (message: string) =>
  /([가-힣]+) ?이름은 ?([가-힣]{1,6}?)(?:이에요|예요|야|입니다|이라고|라고|이오|요)(?![가-힣])/.exec(message);

/**
 * Answers questions like "제 이름 기억해요?" (`own`) and "제 고양이 이름이 뭐였죠?" (`other`) from earlier messages.
 * Undefined if the message isn't about such a name.
 */
export function recallName(earlier: string[], message: string, ownName?: string) {
  const owner = MY_NAME_OWNER.exec(message)?.[1]?.trim();
  if (owner === undefined) return undefined;
  if (!ASKS_FOR_NAME.test(message)) return {};
  if (!owner) return { own: ownName };
  const named = earlier.map(findNamed).findLast((found) => found?.[1] === owner.split(" ").at(-1));
  return { other: named?.[2] };
}

/** The last noun before "이름" or "누구". */
const NAME_OWNER =
  /(?<![가-힣A-Za-z])([가-힣A-Za-z]+?)(?: [씨님])?(?:이?[은는가]|이|의|이?란)?(?: (?:진짜|정말|본래|원래|대체|도대체))* ?(?:이름|성함|누구)/;
/** Words for the character itself, and words that are no owner. */
const CHARACTER_OR_FILLER =
  /^(?:너|넌|네|니|너희|당신|그쪽|그대|자네|귀하|본인|거기|오빠|언니|형|누나|아저씨|아가씨|아줌마|전하|폐하|저하|마마|진짜|정말|본래|원래|대체|도대체|혹시|근데|그런데|그래서|그럼|그러면|그나저나|그리고|아니|저기|안녕|이제|먼저|일단|아직|우선|참|아|어|음|야|저|왜)$|(?<!아버|어머|부모|형수|아드|따)님$|(?:요|데|니다|시오)$/;

/** Whether a message asks for another name than the character's, as in "소라는 누구예요?". */
export function asksForOtherName(message: string, characterName = ""): boolean {
  const owner = NAME_OWNER.exec(message)?.[1];
  return (
    owner !== undefined &&
    !CHARACTER_OR_FILLER.test(owner) &&
    !(owner.length > 1 && characterName.includes(owner))
  );
}
