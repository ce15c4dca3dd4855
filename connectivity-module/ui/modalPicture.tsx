import { Image, type ImageRequireSource, StyleSheet } from "react-native";

import { Clip } from "#/platform/clip";
import type { Film } from "#/platform/clip/contract";
import { ownFiles } from "#/platform/ownFiles";

import { margin } from "./looks";

function shapeOf(picture: ImageRequireSource) {
  const [width, height] = ownFiles.sizeOf(picture);
  return { aspectRatio: width / height };
}

/** Heads a dialog, as wide as its content. */
export const ModalPicture = ({ picture }: { picture: ImageRequireSource }) => (
  <Image source={picture} style={[styles.wide, shapeOf(picture)]} />
);

export const ModalFilm = ({ film }: { film: Film }) => (
  <Clip {...film} style={[styles.wide, shapeOf(film.still)]} />
);

const styles = StyleSheet.create({
  wide: { width: "100%", height: "auto", marginBottom: margin.small },
});
