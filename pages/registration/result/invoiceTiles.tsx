import { Image, Pressable, StyleSheet, View } from "react-native";

import { glyphs } from "../../../assets/icons/glyphs";
import { colors } from "../../../common/looks/colors";
import { glyphLook, looks } from "../../../common/looks/text";
import { I18n } from "../../../foundation/text/I18n";
import { Text } from "../../../common/widgets/text";
import type { PickedPicture } from "../../../platform/pictures/contract";
import { scaleSizeW } from "../../../platform/screen";
import { choosePdf } from "../../../foundation/uploads/choosePdf";
import { choosePicture } from "../../../foundation/uploads/choosePicture";
import { PictureTile } from "../../../foundation/uploads/pictureTile";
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
    if (!picked || picked === "deleted") return;
    onChange((invoice) => ({ ...invoice, pictures: [...invoice.pictures, picked] }));
  };
  const changePicture = async (old: PickedPicture) => {
    const picked = await choosePicture({ canDelete: true });
    if (!picked) return;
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
          onPress={() => void changePicture(picture)}
        >
          <Image source={{ uri: picture.uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        </PictureTile>
      ))}
      {pdf && <PdfTile name={pdf.name} onRemove={removePdf} />}
      {pictures.length < mostPictures && (
        <AddTile
          text={I18n.t("uploadInvoice.invoiceImage")}
          counter={`${pictures.length + 1}/${mostPictures}`}
          onPress={() => void addPicture()}
        />
      )}
      {!pdf && (
        <AddTile
          text={I18n.t("uploadInvoice.invoicePdf")}
          counter="1/1"
          onPress={() => void addPdf()}
        />
      )}
    </View>
  );
}

interface AddTileProps {
  text: string;
  counter: string;
  onPress: () => void;
}

const AddTile = ({ text, counter, onPress }: AddTileProps) => (
  <PictureTile label={text} side={side} isEmpty onPress={onPress}>
    <Text style={styles.add}>{glyphs.add}</Text>
    <Text style={styles.text}>{text}</Text>
    <Text style={styles.counter}>{counter}</Text>
  </PictureTile>
);

const PdfTile = ({ name, onRemove }: { name: string; onRemove: () => void }) => (
  <View style={styles.pdf}>
    <Text style={styles.document}>{glyphs.document}</Text>
    <Text numberOfLines={2} style={styles.text}>
      {name}
    </Text>
    <Pressable
      role="button"
      accessibilityLabel={I18n.t("registration.choose_img_delete")}
      style={styles.remove}
      onPress={onRemove}
    >
      <Text style={styles.removeMark}>{glyphs.closeCircle}</Text>
    </Pressable>
  </View>
);

const side = scaleSizeW(106);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: scaleSizeW(12) },
  add: { ...glyphLook(26), color: colors.primary },
  text: { ...looks.label, color: colors.primary, textAlign: "center" },
  counter: { ...looks.hint, color: colors.off },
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
  remove: {
    position: "absolute",
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    padding: 6,
    alignItems: "flex-end",
  },
  removeMark: { ...glyphLook(20, "iconfont"), color: colors.quietText },
});
