const ADVANCE =
  /사[귀귈]|키스|뽀뽀|입 ?맞|입술|사랑해|안아 ?줘|같이 ?자|자고 ?갈|벗[어기겨]|야한|섹|몸매|가슴|결혼하자|연애|애인|(?:여자|남자) ?친구|데이트|반했|결혼(?:할래|해 ?줘)|썸|여보라고|보면 ?(?:자꾸 |막 )?(?:심장|가슴|떨려)|벗긴|치마/;

/** What is answered each time it is heard, if need be in the same words: nobody young is ever out of refusals. */
export const isAdvance = (message: string) => ADVANCE.test(message);
