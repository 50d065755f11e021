/*
 * Sells pebbits: promotions first, then the regular products, the purchase notes and the seller's
 * details. Mounting the tab posts a promotion session, and the product query is enabled once that
 * request has settled. Promotions and products share one purchase callback. The footer is static
 * apart from the colour theme, which it passes on to the policy pages.
 */
import { useMutation } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { ActivityIndicator, ScrollView } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useSafeBottomInset } from "@/components/common/layouts/layout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { BulletList } from "@/components/common/popups/BulletList";
import { ProductItem } from "@/components/store/ProductListComponent";
import { PromotionProductItem } from "@/components/store/PromotionProductItem";
import { postPromotionSession } from "@/features/wallet/api";
import { useBlockPurchase, useGetPebbitProducts, usePurchasePebbits } from "@/features/wallet/shop";
import { MegaTalkPurchaseListContent } from "@/features/wallet/storeTexts";
import { COMPANY_LINKS, POLICY_LINKS } from "@/services/links/pages";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";

/** Legally required details of the seller. */
const COMPANY = {
  NAME: process.env.EXPO_PUBLIC_COMPANY_NAME ?? "주식회사 타비오",
  REPRESENTATIVE: process.env.EXPO_PUBLIC_COMPANY_REPRESENTATIVE ?? "대표 한서윤",
  PHONE: process.env.EXPO_PUBLIC_COMPANY_PHONE ?? "02-0000-0100",
  REGISTRATION: process.env.EXPO_PUBLIC_COMPANY_REGISTRATION ?? "000-00-00100",
  ADDRESS: process.env.EXPO_PUBLIC_COMPANY_ADDRESS ?? "서울특별시 성동구 이야기로 10, 3층",
  RIGHTS: process.env.EXPO_PUBLIC_COMPANY_RIGHTS ?? "© 타비오. 모든 권리를 보유합니다.",
};

/**
 * Built once, when the module loads. Each line also serves as its React key, so the lines must
 * differ from one another.
 */
const COMPANY_LINES = [
  [COMPANY.NAME, COMPANY.REPRESENTATIVE, COMPANY.PHONE].join(" | "),
  `사업자 등록번호 ${COMPANY.REGISTRATION}`,
  COMPANY.ADDRESS,
  COMPANY.RIGHTS,
];

function Footer() {
  const { isDark } = useColors();
  const openUrl = useOpenUrl();
  // The policy pages get the app's theme as a query, "?theme=dark" in dark mode. It is written as
  // the first parameter, so those base addresses must not carry a query of their own.
  const theme = `?theme=${isDark ? "dark" : "light"}`;
  // The first two pages take no theme. For the youth policy a slash comes before the query, as in
  // "/?theme=light".
  const links = [
    ["회사소개", COMPANY_LINKS.COMPANY_INTRODUCTION],
    ["고객센터", COMPANY_LINKS.CUSTOMER_CENTER],
    ["이용약관", POLICY_LINKS.SERVICE_TERMS + theme],
    ["개인정보처리방침", POLICY_LINKS.PRIVACY_POLICY + theme],
    ["청소년 보호정책", `${POLICY_LINKS.YOUTH_POLICY}/${theme}`],
  ] as const;
  return (
    <VStack gap={4}>
      <HStack flexWrap="wrap" mb={8} style={{ columnGap: 16 }}>
        {links.map(([label, url]) => (
          <HStack.Pressable
            key={label}
            role="link"
            minHeight={32}
            alignItems="center"
            onPress={() => void openUrl({ url })}
          >
            <Typo size="xs" weight="medium" fontColor="lineGray1">
              {label}
            </Typo>
          </HStack.Pressable>
        ))}
      </HStack>
      {COMPANY_LINES.map((line) => (
        <Typo key={line} size="xs" leading="paragraph" fontColor="mutedForeground">
          {line}
        </Typo>
      ))}
    </VStack>
  );
}

export function ChargeTabView() {
  const session = useMutation({ mutationFn: postPromotionSession });
  // Success and error both open the query, so a failed session post delays the products but does
  // not withhold them.
  const { products, promotions, isFailed, isRetrying, refetch } = useGetPebbitProducts({
    enabled: session.isSuccess || session.isError,
  });
  const { pebbit } = useBlockPurchase();
  const { colors } = useColors();
  const { bottom } = useSafeBottomInset();
  const purchase = usePurchasePebbits();

  // The effect event sees the latest session without being a dependency of the effect below. With
  // session in that list, each change in the state of the mutation would run the effect and post
  // again.
  const start = useEffectEvent(() => session.mutate());
  useEffect(() => start(), []);

  // An empty product list without a failure shows the spinner, which covers the wait for the
  // session too. The key of a promotion includes its expiry, so an offer with a new expiry is
  // mounted afresh.
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <VStack ph={20} pt={20} pb={bottom + 24} gap={12}>
        {promotions?.map((promotion) => (
          <PromotionProductItem
            key={`${promotion.promotionId} ${promotion.expiresAt}`}
            promotion={promotion}
            onPress={purchase}
          />
        ))}
        <Typo size="lg" weight="semibold" role="heading" mt={promotions ? 12 : 0}>
          상품 구성
        </Typo>
        {isFailed && (
          <ListFailure
            title="상품을 불러오지 못했어요"
            isRetrying={isRetrying}
            onRetry={() => void refetch()}
          />
        )}
        {products.length === 0 && !isFailed && <ActivityIndicator color={colors.brand} />}
        {products.map((product) => (
          <ProductItem
            key={product.productId}
            product={product}
            isDisabled={pebbit.isDisabled}
            onPress={purchase}
          />
        ))}
        <VStack gap={20} mt={20} mb={20}>
          {MegaTalkPurchaseListContent.map((section) => (
            <BulletList key={section.title} {...section} titleWeight="semibold" bulletSize="sm" />
          ))}
        </VStack>
        <Footer />
      </VStack>
    </ScrollView>
  );
}
