/** Stands below the description of a second creation. */
export const fanficGuideline =
  "*해당 IP의 2차 창작 가이드라인을 준수하였습니다. 이를 어길 시 발생하는 모든 책임은 제작자 본인에게 있으며, 원저작자의 요청에 따라 해당 2차 창작물은 차단, 삭제, 블라인드 처리될 수 있음을 확인하였습니다.";
