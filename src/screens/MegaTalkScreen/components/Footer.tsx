/*
 * Prints the seller's details below a row of links to the company and policy pages, which open
 * through useOpenUrl.
 */
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { COMPANY_LINKS, POLICY_LINKS } from "@/services/links/pages";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";
import { COMPANY } from "../COMPANY";

/**
 * Each text is also the React key of its line, so no two may be equal.
 */
const LINES = [
  [COMPANY.NAME, COMPANY.REPRESENTATIVE, COMPANY.PHONE].join(" | "),
  `사업자 등록번호 ${COMPANY.REGISTRATION}`,
  COMPANY.ADDRESS,
  COMPANY.RIGHTS,
];

/** Who sells, and on what terms. */
export function Footer() {
  const { isDark } = useColors();
  const openUrl = useOpenUrl();
  // Appended to the policy links to tell the page which theme the app is using: dark mode gives
  // "?theme=dark".
  const theme = `?theme=${isDark ? "dark" : "light"}`;
  // The labels are the React keys and must be unique. The youth policy alone takes a slash before
  // the query.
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
      {LINES.map((line) => (
        <Typo key={line} size="xs" leading="paragraph" fontColor="mutedForeground">
          {line}
        </Typo>
      ))}
    </VStack>
  );
}
