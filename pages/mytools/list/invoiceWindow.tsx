import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { PictureWindow } from "#/foundation/widgets/pictureViewer";
import { TouchableButton } from "#/foundation/widgets/touchableButton";
import { PdfView } from "#/platform/pdfView";

import type { Invoice } from "./invoice";

interface InvoiceWindowProps {
  /** Undefined while the window is closed. */
  invoice: Invoice | undefined;
  onClose: () => void;
}

/** The pictures of an invoice, or its PDF. The next invoice opens with the same of the two. */
export function InvoiceWindow({ invoice, onClose }: InvoiceWindowProps) {
  const [prefersPdf, setPrefersPdf] = useState(false);
  const pdf = invoice?.pdf;
  const showsPdf = prefersPdf && pdf !== undefined;
  return (
    <PictureWindow
      visible={invoice !== undefined}
      pictures={(invoice?.pictures ?? []).map((uri) => ({ uri }))}
      onClose={onClose}
      instead={showsPdf ? <InvoicePdf uri={pdf} /> : undefined}
    >
      {pdf !== undefined && (
        <TouchableButton
          text={I18n.t(showsPdf ? "uploadInvoice.viewImage" : "uploadInvoice.viewPdf")}
          style={styles.turn}
          onPress={() => setPrefersPdf(!showsPdf)}
        />
      )}
    </PictureWindow>
  );
}

function InvoicePdf({ uri }: { uri: string }) {
  const [hasFailed, setFailed] = useState(false);
  const fail = (error: Error) => {
    console.warn("No invoice to show:", error);
    setFailed(true);
  };
  return (
    <View style={styles.document}>
      <Text style={styles.page}>{hasFailed ? I18n.t("common.network_error") : "1/1"}</Text>
      {!hasFailed && <PdfView uri={uri} onError={fail} />}
    </View>
  );
}

const styles = StyleSheet.create({
  document: { flex: 1 },
  page: { ...looks.label, color: colors.onDark, textAlign: "center", paddingBottom: 8 },
  turn: { width: "95%", marginVertical: 10 },
});
