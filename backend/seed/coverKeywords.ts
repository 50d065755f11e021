import type { HairColor } from "../covers/blendPortraits";
import type { SceneName } from "../covers/drawScene";
import type { GenreName } from "./stories/genres";

// Keywords in authors' texts, by the parts of a generated cover or portrait that they select.

export type Sex = "woman" | "man";

/** Occupations that may have the prefix "여" or "남". */
const roles = `학생 중생 고생 대생 교수 교사 선생 강사 작가 기자 의사 간호사 약사 변호사 검사 판사 형사 경찰 군인 장교 소방관
  직원 사원 팀장 과장 부장 대표 사장 회장 비서 배우 가수 아이돌 모델 선수 감독 요리사 셰프 기사 전사 검객 무사 자객 헌터 주인`;
const prefix = (sex: string) => roles.replace(/[가-힣]+/g, (role) => sex + role);

export const sexWords: Record<Sex, string> = {
  woman: `여자 여성 여인 여주 여주인공 그녀 소녀 숙녀 처녀 미녀 아가씨 아씨 아줌마 아주머니 여사님 여자친구 여친 여사친
    아내 와이프 부인 새댁 신부 며느리 어머니 엄마 장모 할머니 할멈 할망 노파 유모 언니 누나 누이 여동생 딸 외동딸 손녀 이모 고모 숙모
    형수 제수씨 처형 처제 올케 시누이 여경 여군 ${prefix("여")}
    공주 왕녀 황녀 여왕 여제 여신 왕비 왕후 황후 중전 후궁 대공비 세자빈 왕세자빈 왕세자비 황태자비 공작부인 백작부인 영애
    인어 기녀 기생 메이드 악녀 마녀 성녀 하녀 시녀 궁녀 선녀 무녀 해녀 수녀 연상녀 연하녀 직진녀 다정녀 까칠녀 능력녀 상처녀 순정녀`,
  man: `남자 남성 남주 남주인공 사나이 사내가 사내는 사내의 소년 청년 총각 신사 노신사 아저씨 도련님 남자친구 남친 남사친 미남 훈남
    남편 신랑 서방님 낭군 사위 아버지 아빠 할아버지 영감님 오빠 형 형님 남동생 아들 외아들 손자 삼촌
    매형 형부 매제 제부 처남 고모부 이모부 ${prefix("남")}
    왕자 세자 왕세자 황태자 황제 임금님 국왕 폭군 마왕 악마 대공 공작 후작 백작 남작
    연상남 연하남 직진남 다정남 까칠남 집착남 능글남 계략남 순정남 상처남 후회남 능력남 냉정남 재벌남`,
};

/** A part of an existing portrait. Without `sex` it suits both. */
export type Look = {
  sex?: Sex;
  words?: string;
  hair?: HairColor;
  /** The additional height of hats and ears. */
  rise?: number;
};

const WARM = "다정 상냥 명랑 밝은 쾌활 유쾌 능글 장난 천진 수다";
const COLD = "무뚝뚝 까칠 냉정 차가운 도도 과묵 날카로운 사나운 시크 악녀 폭군";

export const everydayFaces: Record<string, Look> = {
  seoha: { sex: "woman", words: `${COLD} 단발` },
  cassian: { sex: "man", words: COLD },
  yuri: { sex: "woman", words: `${COLD} 긴머리 생머리` },
  haeon: { sex: "man", words: WARM },
  dohwa: { sex: "woman", words: WARM },
  haesol: { sex: "man", words: WARM },
  woojin: { sex: "man", words: `${WARM} 안경` },
  sohee: { sex: "woman", words: `${WARM} 올림머리` },
  leo: { sex: "man", words: `${COLD} 장발` },
  tina: { sex: "woman", words: WARM },
  jaeha: { sex: "man", words: `${COLD} 말총머리 꽁지머리` },
  kai: { sex: "man", words: `${WARM} 곱슬머리` },
};

/** Used only if a keyword matches. */
export const specialFaces: Record<string, Look> = {
  arin: { sex: "woman", words: "양갈래 말괄량이 꼬마" },
  belial: { sex: "man", words: "악마 마왕 마족" },
  eunho: { words: "구미호 여우 여우귀 수인 늑대인간", rise: 90 },
  grey: { sex: "man", words: "할아버지 노인 영감님 노신사", hair: "silver" },
  lien: { words: "외계인 더듬이", rise: 40 },
  momo: { sex: "woman", words: "할머니 할멈 노파 노인", hair: "silver", rise: 90 },
  narian: { sex: "woman", words: "인어" },
  noa: { words: "로봇 안드로이드 인공지능" },
  rowen: { sex: "woman", words: "마녀 마법사", rise: 90 },
  sunbok: { sex: "woman", words: "할머니 할멈 노파 노인" },
};

export const everydayClothes: Record<string, Look> = {
  haeon: { words: "가수 아이돌 라디오 음악 성우" },
  woojin: { words: "도서관 서점 사서 작가 소설가 선생님 교사 교수 할아버지" },
  lien: { words: "대학생 백수" },
  eunho: { words: "카페 바리스타 요리사 셰프 식당" },
  arin: { sex: "woman", words: "견습 마녀 마법사 여행자" },
  kai: { words: "정비공 기술자 조종사 우주비행사" },
};

/** Used only if a keyword matches. */
export const specialClothes: Record<string, Look> = {
  belial: {
    words: "변호사 정장 검사 판사 비서 사장 회장 대표 재벌 본부장 상사 악마 마왕 마피아 재단사 할아버지",
  },
  cassian: { words: "대공 공작 북부 황제 황태자 황후 왕자 귀족 백작 후작" },
  cheongun: { words: "무협 무사 검객 검 도사 무림 선비 도령" },
  dohwa: { sex: "woman", words: "기생 한복 조선 궁녀 중전" },
  grey: { words: "정장 변호사 집사 탐정 신사 회사원 재단사 비서 과장 대리 팀장 부장 은행원 형사" },
  haesol: { words: "농부 과수원 농장 시골" },
  hyeon: { sex: "man", words: "임금 세자 용포 조선" },
  jaeha: { words: "학생 고등학생 여고생 남고생 교복 학교 전학생" },
  leo: { words: "기사 갑옷 성기사 용병 전사" },
  momo: { words: "앞치마 세탁소 빵집 꽃집 할머니 바리스타" },
  muyeong: { words: "자객 암살자 닌자 복면" },
  rowen: { words: "마녀 마법사 마법 마탑" },
  seoha: { words: "소방관 경찰 형사 군인 헌터 경호원" },
  sohee: { words: "의사 간호사 약사 수의사 연구원 과학자" },
  sunbok: { sex: "woman", words: "할머니 할멈 노파" },
  tina: { sex: "woman", words: "메이드 하녀 시녀 공주 영애 아가씨 악녀" },
  yuri: { words: "학생 고등학생 여고생 남고생 교복 학교 반장" },
};

/** Used if no keyword matches. */
export const genreClothes: Partial<Record<GenreName, string[]>> = {
  romanceFantasy: ["cassian", "tina", "leo"],
  fantasy: ["rowen", "leo", "arin"],
  martial: ["cheongun", "muyeong"],
  history: ["cheongun", "dohwa"],
  school: ["yuri", "jaeha"],
  sciFi: ["kai", "lien"],
};

export const sceneKeywords: Record<SceneName, string> = {
  city: "도시 회사 사무실 편의점 옥탑 빌딩 골목 변호사 소방관 재벌 서울 현대판타지 로맨스",
  palace: "궁궐 조선 임금 세자 한옥 후궁 궁녀 기생 시대극",
  martial: "무림 검객 문파 산 절벽 강호 무협",
  sea: "바다 항구 등대 인어 파도 섬 해변 어부 해녀",
  forest: "숲 나무 요정 호수 캠핑 산장 시골 과수원 마녀 판타지",
  space: "우주 행성 로켓 화성 외계 외계인 은하 로봇 SF",
  school: "학교 교실 학생 여고생 남고생 동아리 전학 반장 학원",
  rain: "장마 우산 탐정 비 밤거리 형사 미스터리",
  castle: "성 공주 왕자 황후 황제 대공 공작 악녀 영애 기사 로맨스판타지",
  gate: "게이트 헌터 던전 마법 마법사 마녀 용 드래곤 마왕 현대판타지 판타지",
  snow: "겨울 첫눈 눈보라 함박눈 북부 설원 눈사람",
  room: "방 고양이 카페 서점 집 할머니 아내 남편 힐링 로맨스",
};

export const hairKeywords: Record<HairColor, string> = {
  black: "흑발 검은머리 까만머리",
  brown: "갈색머리 갈발",
  silver: "은발 백발 흰머리",
  blond: "금발 노란머리",
  red: "적발 붉은머리 빨간머리",
  blue: "청발 푸른머리 파란머리",
  pink: "분홍머리 핑크머리",
};
/** Used if no keyword matches. */
export const everydayHair: HairColor[] = ["black", "brown"];
