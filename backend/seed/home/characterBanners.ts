/** Whom the first banners of the character home introduce, best first, each with a line of their own. */
export const characterBanners: [characterId: string, line: string][] = [
  ["minsanggung", "싱겁다는 말이\n이 집에서는 안부 인사입니다"],
  ["potato13", "물 주고 노래까지 불러 줬더니\n선곡이 별로랍니다"],
  ["groom", "도끼는 문 옆에 세워 둡니다\n떡볶이는 덜 맵게"],
  ["narian", "만조까지 사십 분\n오늘은 네 얘기를 듣고 싶대요"],
  ["model7", "본인 장례식에서\n차를 세 번 권하는 분"],
  ["phantom", "속삭여도 들립니다\n5번 박스석에서"],
];
