import { useEffect, useState } from "react";
import { ActivityIndicator, Image, View } from "react-native";

/** A picture from a server, as high as its own proportions make it at the given width. */
export function ProductPicture({ uri, width }: { uri: string; width: number }) {
  const [aspectRatio, setAspectRatio] = useState<number>();
  useEffect(() => {
    let gone = false;
    const take = (ratio: number) => {
      if (!gone) setAspectRatio(ratio);
    };
    Image.getSize(
      uri,
      (pictureWidth, height) => take(pictureWidth / height),
      () => take(1),
    );
    return () => {
      gone = true;
    };
  }, [uri]);
  return (
    <View style={{ width, minHeight: width / 2, justifyContent: "center" }}>
      {aspectRatio ? (
        <Image source={{ uri }} style={{ width, aspectRatio }} />
      ) : (
        <ActivityIndicator />
      )}
    </View>
  );
}
