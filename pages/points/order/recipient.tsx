import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { ShippingAddress } from "#/foundation/api/shippingAddresses";
import { standardizeMobile } from "#/foundation/format/brazil";
import { useMemberTraits } from "#/foundation/member/traits";

interface RecipientProps {
  address: Pick<
    ShippingAddress,
    "shippingUserName" | "shippingUserPhone" | "shippingUserEmail" | "shippingAddress"
  >;
  /** The gift goes to the postal address, otherwise to the e-mail address. */
  isPosted: boolean;
}

/** Who gets a gift, and where. */
export function Recipient({ address, isPosted }: RecipientProps) {
  const { groupsDigits } = useMemberTraits();
  const { shippingUserName, shippingUserPhone = "" } = address;
  const phone = groupsDigits ? standardizeMobile(shippingUserPhone ?? "") : shippingUserPhone;
  const place = isPosted ? address.shippingAddress : address.shippingUserEmail;
  return (
    <View style={styles.recipient}>
      <Text style={styles.person}>{[shippingUserName, phone].filter(Boolean).join("  ")}</Text>
      {place ? (
        <Text numberOfLines={2} style={styles.place}>
          {place}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  recipient: { flexShrink: 1, gap: 2 },
  person: { ...looks.label, ...looks.bold },
  place: { ...looks.label, color: colors.quietText },
});
