export const TypoGraphy = {
  PretendardBold: "Pretendard-Bold",
  PretendardRegular: "Pretendard-Regular",
  PretendardMedium: "Pretendard-Medium",
  PretendardSemiBold: "Pretendard-SemiBold",
} as const;
