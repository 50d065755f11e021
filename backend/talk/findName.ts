const SAID_TO_BE =
  /(?:내|제) ?(?:진짜 |본래 |원래 )?이름은 ?([가-힣]{2,4}?)(?:이?라고|이?라 |이?야|이?에요|예요|입니다|이?오(?![가-힣])|이?다(?![가-힣]))/;
const CALLED = /(?:^|[^가-힣])([가-힣]{2,4}?)이?라고 (?:해|합니다|하오|불러|부르)/;
const I_AM =
  /(?:^|[^가-힣])(?:저는|나는|난|나|저|전) ?([가-힣]{2,3}?)(?:이?야|이?에요|예요|입니다|이?오)(?![가-힣])/;

/** "나는 진심이야" and "난 아니야" tell no name: given names have endings of their own. */
const NAME = /[연우민준현빈진영아윤은지희수서호혁훈율린나라경석환재결솔별늘슬주태규찬빛원정미]$/;
const NO_NAME =
  /^(?:비밀|오빠|언니|누나|여보|자기야?|주인님?|서방님?|하나|천재|여우|배우|공주|비서|거지|돼지|강아지|처지|[가백교선실]수|[직회]원|소원|환영|걱정|진정|인정|열정|[고주시국평서]민|[병학공수]원|휴가|[조투포]수)$/;

/** What somebody says that they are called. */
export function findName(message: string) {
  const told = SAID_TO_BE.exec(message)?.[1] ?? CALLED.exec(message)?.[1];
  const maybe = I_AM.exec(message)?.[1];
  const name = told ?? (maybe && NAME.test(maybe) ? maybe : undefined);
  return name && !NO_NAME.test(name) ? name : undefined;
}
