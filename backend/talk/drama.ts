const LOSS =
  "(?<!너 ?(?:이제 ?)?)죽었|죽은 (?!척|듯)|숨을 ?거|숨이 ?멎|돌아가[셨신]|세상을 ?(?:떠|뜨)|하늘나라|무지개다리|장례|영정|유골|시신|무덤|작별|이별|헤어졌|헤어지|떠나보[내냈]|마지막 ?인사";
const WOUND =
  "찔렸|찔려|베였|물렸|각혈|(?<![가-힣])피[를가] ?(?:\\S+ )?(?:토|흘|쏟|나는|난다)|피 흘|다쳤|다친|부러졌|쓰러[졌진]|총에 ?맞|칼에 ?맞|기절|정신을 ?잃|독이? ?(?:든|퍼)|숨이 ?(?:막|안)";
const FIGHT =
  "(?<![가-힣])(?:벤다|베어|벴다)|찌른|찌르|휘두|휘둘|겨눈|겨누|겨눴|들이[대댄]|쏜다|쏘았|쐈|(?:칼|검|총|활)[을를]? ?(?:뽑|빼|꺼내|든다)|싸운다|때린|때려|밀친|밀쳐|밀어낸|내리친|내리쳐|걷어찬|쓰러뜨|막아선|수류탄|폭약|살려 ?[주줘]";

/** Deaths, partings and wounds: whoever tells of them isn't joked with. */
export const loss = new RegExp(`${LOSS}|${WOUND}`);
/** Who fights or is in danger is shown no tenderness, either. */
export const fight = new RegExp(FIGHT);
