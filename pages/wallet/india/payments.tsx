import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";

import iconUpi from "#/assets/images/icon_upi.png";
import { colors } from "#/common/looks/colors";
import { lines } from "#/common/looks/lines";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import type { PaymentLink } from "#/foundation/api/wallet";

import { getUpiPayway, getUpiPaywayAccount, protectNumber } from "./upiAddress";

export const UpiLogo = () => <Image source={iconUpi} style={styles.logo} />;

interface PaymentsProps {
  /** Undefined while no address is linked. */
  phoneNumber?: string;
  /** Beside the number. */
  action?: ReactNode;
  children?: ReactNode;
}

/** The phone number by which the member is paid, and below it the addresses that belong to it. */
export const Payments = ({ phoneNumber, action, children }: PaymentsProps) => (
  <View style={styles.box}>
    <View style={styles.row}>
      <UpiLogo />
      <Text style={styles.number}>{phoneNumber ? protectNumber(phoneNumber) : ""}</Text>
      {action}
    </View>
    {children}
  </View>
);

/** The payment app of an address, and the address. */
export const PaymentName = ({ link }: { link: PaymentLink }) => (
  <View style={styles.name}>
    <Text style={[looks.body, looks.medium]}>{getUpiPayway(link)}</Text>
    <Text style={styles.address}>{getUpiPaywayAccount(link)}</Text>
  </View>
);

export const paymentRow = StyleSheet.create({
  row: { ...lines.above, minHeight: 60, flexDirection: "row", alignItems: "center", gap: 12 },
}).row;

const styles = StyleSheet.create({
  box: { paddingHorizontal: 16, backgroundColor: colors.card },
  row: { minHeight: 64, flexDirection: "row", alignItems: "center", gap: 12 },
  logo: { width: 66, height: 28 },
  number: { ...looks.body, flex: 1 },
  name: { flex: 1, paddingVertical: 8 },
  address: { ...looks.label, color: colors.quietText },
});
