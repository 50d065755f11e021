const OWNER = /(?:^|[^가-힣])(?:내|제|우리|저희)((?: (?!네 |니 |너)[가-힣]+){0,3}) ?이름/;
const ASKED = /이름(?:이|을|은|도)? ?(?:뭐|무엇|뭔|기억|알|아[세시]|까먹|잊|말해|불러)/;

/** What a person's own things, pets and friends are called: "우리 집 고양이 이름은 콩이예요". */
const readNamed = (message: string) =>
  /([가-힣]+) ?이름은 ?([가-힣]{1,6}?)(?:이에요|예요|야|입니다|이라고|라고|이오|요)(?![가-힣])/.exec(message);

/**
 * Whose name a message is about, when it is the writer's or that of somebody with them. With the name, if the
 * message asks for it and it has been told.
 */
export function recallName(earlier: string[], message: string, ownName?: string) {
  const owner = OWNER.exec(message)?.[1]?.trim();
  if (owner === undefined) return undefined;
  if (!ASKED.test(message)) return {};
  if (!owner) return { own: ownName };
  const named = earlier.map(readNamed).findLast((found) => found?.[1] === owner.split(" ").at(-1));
  return { other: named?.[2] };
}
