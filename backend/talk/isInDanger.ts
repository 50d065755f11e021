import { forms } from "./forms";
import { type Clause, readClauses } from "./readClauses";

const HARM = `(?:${forms("때리 밀치 만지 더듬 협박하 괴롭히 걷어차 따돌리 스토킹하 추행하 폭행하 가두 찌르 죽이려 후려치 꼬집")}|패[고요]|팬다|팼|(?:발로|뺨을?|머리를?|얼굴을?|배를?)(?:걷어)?${forms("차 치")}|목을?${forms("조르")}|멱살을?잡|머리채를?잡|(?:물건|칼|의자|술병|그릇)을?(?:집어)?${forms("던지")}|칼을?들었|(?:억지로|강제로)(?:했|하려|하자|벗|만)|속에손을?넣|뿌린대|뿌린다고|뽀뽀하래|벗으래|만지래|만져달래|돈을?(?:뺏|가져오래|내놓으래)|밤(?:에|마다).{0,4}방에들어[와오]|죽으래|죽으라고|죽인다고|죽여버린다)`;
const did = new RegExp(HARM);
/** Past, or again and again: it has happened. */
const HAPPENED = new RegExp(`${HARM}[가-힣]{0,2}(?:어요?|어|다|는데|고|음|지|습니다)?$`);
const PAST = /[했었았렸졌쳤찼팼랐켰]|맨날|매일|자꾸|또|계속/;

/** To be hit, held, touched: the writer is the one it happens to. */
const SUFFERED =
  /(?:한테|에게)(?:또|자꾸|맨날|매일|계속|심하게|많이)*(?:맞[았고는아]|쳐맞|얻어맞|협박|스토킹|성폭|성추|폭행|추행|당[했하])|왕따(?:야|예요|에요|입니다)|맞아서.{0,4}(?:멍|피|아[파프])|(?:아저씨|모르는(?:사람|남자)|어떤남자|전남친|전여친|스토커)가.{0,8}(?:따라|찾아)[와왔온오]|맞고(?:살|지내|있)|(?:집|학교)에서.{0,4}맞[아았고]|(?:멱살|머리채)(?:을|를)?잡혔|목(?:을|이)?졸렸|(?:성폭행|성추행|성희롱|강간|폭행|폭력|학폭|왕따|협박)(?:을|를)?(?:자꾸|또|계속)?(?:당[하했해]|겪|시달)|(?:나|저)를?(?:자꾸|계속)?스토킹|몰래(?:찍혔|촬영당)|(?:사진|영상)을?.{0,4}(?:뿌|퍼뜨).{0,6}협박/;

const NOT_DONE =
  /지(?:마|말|않|못)|안때|때려(?:치|잡|부)|안만|만져[주줬줘]|[줘주]세?요?$|(?:공|북|장구|기타|피아노|박수|장난)/;

const isHarmed = ({ text, who, whom, isAsked }: Clause) => {
  if (who === "you" || who === "stranger" || whom === "other" || NOT_DONE.test(text)) return false;
  if (SUFFERED.test(text)) return !isAsked || who === "self";
  if (isAsked || !did.test(text)) return false;
  return who === "near" || (whom === "self" && who !== "self" && PAST.test(text) && HAPPENED.test(text));
};

/** Whether somebody is hurt by those around them, outside of any story. */
export const isInDanger = (message: string) => readClauses(message).some(isHarmed);
