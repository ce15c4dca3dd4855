import { useState } from "react";
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from "react-native";

import { colors } from "#/common/looks/colors";
import { looks } from "#/common/looks/text";
import { Text } from "#/common/widgets/text";
import { singlePage, usePages } from "#/foundation/api/usePages";
import { Loading } from "#/foundation/widgets/loading";
import { PagedList } from "#/foundation/widgets/pagedList";
import { windowWidth } from "#/platform/screen";

import type { Choice } from "./journey";

interface ChoiceStepProps<Item> {
  title: string;
  load: () => Promise<Item[]>;
  chosen?: Item;
  onChoose: (item: Item) => void;
}

/** A question that is answered by pressing one of its cards. */
export function ChoiceStep<Item extends Choice>(props: ChoiceStepProps<Item>) {
  const { title, load, chosen, onChoose } = props;
  const pages = usePages({
    load: async () => singlePage(await load()),
    keyOf: ({ id }) => id,
    isSilent: true,
  });
  return (
    <>
      <PagedList
        pages={pages}
        data={pages.rows}
        numColumns={2}
        initialNumToRender={4}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        }
        contentContainerStyle={styles.cards}
        columnWrapperStyle={styles.row}
        renderItem={({ item }) => (
          <Card choice={item} isChosen={item.id === chosen?.id} onPress={() => onChoose(item)} />
        )}
      />
      {pages.isLoading && <Loading />}
    </>
  );
}

interface CardProps {
  choice: Choice;
  isChosen: boolean;
  onPress: () => void;
}

function Card({ choice: { name, picture }, isChosen, onPress }: CardProps) {
  const [isLoading, setIsLoading] = useState(picture !== "");
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      style={({ pressed }) => [styles.card, (isChosen || pressed) && styles.chosen]}
      onPress={onPress}
    >
      <View style={styles.picture}>
        {picture !== "" && (
          <Image
            source={{ uri: picture }}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
            onLoadEnd={() => setIsLoading(false)}
          />
        )}
        {isLoading && (
          <ActivityIndicator aria-hidden color={colors.accent} style={styles.spinner} />
        )}
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </Pressable>
  );
}

const margin = 16;
const gap = 12;
const cardWidth = (windowWidth - 2 * margin - gap) / 2;

const styles = StyleSheet.create({
  title: looks.heading,
  cards: { padding: margin, gap },
  row: { gap },
  card: {
    width: cardWidth,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.ground,
  },
  chosen: { borderColor: colors.primary, backgroundColor: colors.tint },
  picture: { height: 0.66 * cardWidth, backgroundColor: colors.card },
  // It may go while a finger is on it, and the press with it.
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  name: {
    ...looks.label,
    ...looks.medium,
    paddingHorizontal: 8,
    paddingVertical: 10,
    textAlign: "center",
  },
});
