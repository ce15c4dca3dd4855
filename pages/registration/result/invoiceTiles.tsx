import { StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import { colors } from "#/common/looks/colors";
import { glyphLook, looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { I18n } from "#/foundation/text/I18n";
import { choosePdf } from "#/foundation/uploads/choosePdf";
import { choosePicture } from "#/foundation/uploads/choosePicture";
import { PictureTile } from "#/foundation/uploads/pictureTile";
import { RemoveBadge } from "#/foundation/uploads/removeBadge";
import type { PickedPicture } from "#/platform/pictures/contract";
import { scaleSizeW } from "#/platform/screen";

import { type Invoice, mostPictures } from "./invoiceReceipts";

interface InvoiceTilesProps {
  invoice: Invoice;
  /** Gets what changes the invoice as it then is: an upload may end after another pick. */
  onChange: (change: (invoice: Invoice) => Invoice) => void;
}

/** What is attached, and what else can be. */
export function InvoiceTiles({ invoice: { pictures, pdf }, onChange }: InvoiceTilesProps) {
  const addPicture = async () => {
    const picked = await choosePicture();
    if (picked === undefined || picked === "deleted") return;
    onChange((invoice) => ({ ...invoice, pictures: [...invoice.pictures, picked] }));
  };
  const changePicture = async (old: PickedPicture) => {
    const picked = await choosePicture({ canDelete: true });
    if (picked === undefined) return;
    const replacement = picked === "deleted" ? [] : [picked];
    onChange((invoice) => ({
      ...invoice,
      pictures: invoice.pictures.flatMap((picture) => (picture === old ? replacement : picture)),
    }));
  };
  const addPdf = async () => {
    const uploaded = await choosePdf();
    if (uploaded) onChange((invoice) => ({ ...invoice, pdf: uploaded }));
  };
  const removePdf = () => onChange((invoice) => ({ ...invoice, pdf: undefined }));

  return (
    <View style={styles.row}>
      {pictures.map((picture, at) => (
        <PictureTile
          key={at}
          side={side}
          label={`${I18n.t("registration.invoice")} ${at + 1}`}
          picture={picture.uri}
          onPress={() => void changePicture(picture)}
        />
      ))}
      {pdf && <PdfTile name={pdf.name} onRemove={removePdf} />}
      {pictures.length < mostPictures && (
        <PictureTile
          side={side}
          label={I18n.t("uploadInvoice.invoiceImage")}
          glyph={glyphs.add}
          showsLabel
          counter={`${pictures.length + 1}/${mostPictures}`}
          onPress={() => void addPicture()}
        />
      )}
      {!pdf && (
        <PictureTile
          side={side}
          label={I18n.t("uploadInvoice.invoicePdf")}
          glyph={glyphs.add}
          showsLabel
          counter="1/1"
          onPress={() => void addPdf()}
        />
      )}
    </View>
  );
}

const PdfTile = ({ name, onRemove }: { name: string; onRemove: () => void }) => (
  <View style={styles.pdf}>
    <Text style={styles.document}>{glyphs.document}</Text>
    <Text numberOfLines={2} style={styles.text}>
      {name}
    </Text>
    <RemoveBadge onPress={onRemove} />
  </View>
);

const side = scaleSizeW(106);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: scaleSizeW(12) },
  text: { ...looks.label, color: colors.primary, textAlign: "center" },
  pdf: {
    width: side,
    height: side,
    padding: 6,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 6,
    backgroundColor: colors.tint,
  },
  document: { ...glyphLook(32), color: colors.primary },
});
