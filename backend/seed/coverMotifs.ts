import type { HairColor } from "../covers/blendPortraits";
import type { SceneName } from "../covers/drawScene";

// What new covers and faces are drawn from, in words that authors use of their works.

const WOMAN = "여자 소녀 여성 언니 누나 공주 황녀 왕녀 아가씨 엄마 악녀 여왕 황후 그녀 딸";
const MAN = "남자 소년 남성 오빠 형 왕자 황제 황태자 대공 공작 백작 아저씨 아빠 아들";

/** Anybody may look like these. */
export const everydayFaces: Record<string, string> = {
  seoha: `${WOMAN} 단발 무뚝뚝`,
  cassian: `${MAN} 창백 무뚝뚝`,
  yuri: `${WOMAN} 생머리 도도`,
  haeon: `${MAN} 헤드폰 음악`,
  arin: `${WOMAN} 양갈래 명랑`,
  woojin: `${MAN} 안경 다정`,
  sohee: `${WOMAN} 올림머리 의사`,
  leo: `${MAN} 기사 장발`,
  tina: `${WOMAN} 머리띠 메이드`,
  jaeha: `${MAN} 말총머리 까칠`,
  kai: `${MAN} 고글 곱슬머리`,
};

/** Faces with ears, hats and years of their own. */
export const specialFaces: Record<string, string> = {
  belial: "악마 마왕 마족",
  dohwa: "기생 비녀",
  eunho: "구미호 여우 늑대 고양이 강아지 수인",
  grey: "할아버지 노인 신사 집사",
  haesol: "농부 밀짚모자",
  hyeon: "임금 세자 용포 왕",
  ignis: "드래곤 용",
  lien: "외계인 더듬이",
  momo: "할머니 노파",
  muyeong: "자객 암살자 닌자 복면",
  narian: "인어",
  noa: "로봇 안드로이드 인공지능",
  rowen: "마녀 마법사",
  sunbok: "할머니 노파",
};

export const everydayClothes: Record<string, string> = {
  haeon: "가수 라디오 음악 배우",
  woojin: "도서관 서점 사서 작가 선생님",
  kai: "우주 정비공 기술자 조종사",
  grey: "재단사 집사 탐정 신사 회사원",
  seoha: "헌터 게이트 경찰 군인",
  yuri: "학생 교복 학교 동아리",
  jaeha: "학생 교복 무림",
  eunho: "카페 바리스타 요리사",
};

export const specialClothes: Record<string, string> = {
  arin: "견습 빗자루 마법",
  cassian: "북부 대공 공작 황제 황태자 왕자 귀족",
  cheongun: "무협 무사 검객 검 도사",
  dohwa: "기생 한복 조선 부채",
  haesol: "농부 과수원 시골 여름",
  hyeon: "임금 세자 궁 왕",
  leo: "기사 갑옷 성기사 빵집",
  momo: "세탁소 앞치마 주인",
  rowen: "마녀 마법사 마법",
  sohee: "의사 간호사 약사 숲",
  tina: "메이드 하녀 공주 영애",
};

/** The place where a story is set, also by its genre. */
export const sceneMotifs: Record<SceneName, string> = {
  city: "도시 회사 사무실 편의점 옥탑 현대 빌딩 골목",
  palace: "궁궐 조선 시대극 임금 세자 한옥",
  martial: "무협 무림 검객 문파 산 절벽",
  sea: "바다 항구 등대 인어 파도 섬 배 해변",
  forest: "숲 나무 요정 호수 캠핑",
  space: "우주 행성 SF 로켓 화성 외계 은하",
  school: "학교 학원 교실 학생 동아리 전학",
  rain: "장마 우산 미스터리 탐정 비 밤거리",
  castle: "성 로맨스판타지 공주 왕자 황후 대공 악녀",
  gate: "게이트 판타지 헌터 던전 마법 용",
  snow: "겨울 눈 북부 설원 눈사람",
  room: "방 힐링 로맨스 고양이 카페 서점 집",
};

export const hairMotifs: Record<HairColor, string> = {
  black: "흑발 검은머리",
  brown: "갈색머리 갈발",
  silver: "은발 백발 할머니 할아버지 노인",
  blond: "금발 노란머리",
  red: "적발 붉은머리 빨간머리",
  blue: "청발 푸른머리 파란머리",
  pink: "분홍머리 핑크머리",
};
