import { useEffect, useEffectEvent, useState } from "react";
import { Image } from "react-native";

/** A picture from the back end, as wide as its place allows. It stays hidden until its proportions are known. */
export function ImageAutoHeight({ address }: { address: string }) {
  const [aspectRatio, setAspectRatio] = useState<number>();
  // Measured only once, since a row keeps its height.
  const measure = useEffectEvent((use: (ratio: number) => void) =>
    Image.getSize(
      address,
      (width, height) => use(width / height),
      () => console.warn("A coupon's picture could not be measured."),
    ),
  );
  useEffect(() => {
    let isThere = true;
    measure((found) => {
      if (isThere) setAspectRatio(found);
    });
    return () => {
      isThere = false;
    };
  }, []);
  if (aspectRatio === undefined) return null;
  return (
    <Image
      source={{ uri: address }}
      resizeMode="contain"
      style={{ width: "100%", height: undefined, aspectRatio }}
    />
  );
}
