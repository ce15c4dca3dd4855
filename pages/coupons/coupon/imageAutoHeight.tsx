import { useEffect, useEffectEvent, useState } from "react";
import { Image } from "react-native";

interface ImageAutoHeightProps {
  address: string;
  width: number;
}

/** A picture of the back end, as high as its shape asks for. It stays out of sight until that is known. */
export function ImageAutoHeight({ address, width }: ImageAutoHeightProps) {
  const [height, setHeight] = useState(0);
  // Once: a row keeps its height.
  const measure = useEffectEvent((use: (height: number) => void) =>
    Image.getSize(
      address,
      (naturalWidth, naturalHeight) => use((width * naturalHeight) / naturalWidth),
      () => console.warn("A coupon's picture could not be measured."),
    ),
  );
  useEffect(() => {
    let isThere = true;
    measure((found) => {
      if (isThere) setHeight(found);
    });
    return () => {
      isThere = false;
    };
  }, []);
  return <Image source={{ uri: address }} resizeMode="contain" style={{ width, height }} />;
}
