/*
 * Words a suspension from party chat; both days are in local time and without their year.
 */
import dayjs, { type ConfigType } from "dayjs";

const format = (time: ConfigType) => dayjs(time).format("M월 D일");

export const getPartyChatSanctionMessage = ({ startAt, endAt }: { startAt: ConfigType; endAt: ConfigType }) =>
  `파티챗 이용이 정지되어\n${format(startAt)} ~ ${format(endAt)} 자정까지 파티챗 이용이 불가능합니다.`;
