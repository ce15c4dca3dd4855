import { useEffect, useState } from "react";
import { ActivityIndicator, Image, View } from "react-native";

type Picture = { step: "loading" } | { step: "shown"; aspectRatio: number } | { step: "failed" };

/** A picture from a server, as high as its own proportions make it at the given width. */
export function BoxPicture({ uri, width }: { uri: string; width: number }) {
  const [picture, setPicture] = useState<Picture>({ step: "loading" });
  useEffect(() => {
    let gone = false;
    const settle = (next: Picture) => {
      if (!gone) setPicture(next);
    };
    Image.getSize(
      uri,
      (ownWidth, height) => settle({ step: "shown", aspectRatio: ownWidth / height }),
      () => settle({ step: "failed" }),
    );
    return () => {
      gone = true;
    };
  }, [uri]);

  if (picture.step === "failed") return null;
  return picture.step === "shown" ? (
    <Image source={{ uri }} style={{ width, height: width / picture.aspectRatio }} />
  ) : (
    <View style={{ width, height: width, justifyContent: "center" }}>
      <ActivityIndicator aria-hidden />
    </View>
  );
}
