import { type ReactNode, useState } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Collapse } from "#/common/widgets/collapse";
import { Text } from "#/common/widgets/text";
import { scaleSizeW } from "#/platform/screen";

import { ConnectivityColors } from "../vocabulary/palette";
import { TavikICForwardRight } from "./icons";
import { margin, padding, TrlonIconSize, TrlonTextStyles } from "./looks";
import { type DividerSpace, TableCellDivider } from "./tableCellDivider";

export interface AccordionSection {
  title: string;
  leftIcon?: ReactNode;
  leftIconStyle?: StyleProp<ViewStyle>;
  /** An arrow when left out. It turns while the section is open. */
  rightIcon?: ReactNode;
  rightIconStyle?: StyleProp<ViewStyle>;
  /** Below the title, and indented like it. */
  content?: ReactNode;
  /** From edge to edge. */
  component?: ReactNode;
}

interface AccordionListProps {
  sections: readonly AccordionSection[];
  /** Else a section that opens closes the others. */
  expandMultiple?: boolean;
  headerSpace?: DividerSpace;
  contentSpace?: DividerSpace;
  /** Which sections are open at first. */
  activeIndex?: readonly number[];
}

/** Sections that open and close by a press of their titles. */
export function AccordionList({
  sections,
  expandMultiple = false,
  headerSpace,
  contentSpace,
  activeIndex = [],
}: AccordionListProps) {
  const [open, setOpen] = useState(activeIndex);
  const press = (index: number) => {
    if (open.includes(index)) setOpen(open.filter((other) => other !== index));
    else setOpen(expandMultiple ? [...open, index] : [index]);
  };
  return sections.map((section, index) => {
    const isOpen = open.includes(index);
    const { leftIcon, rightIcon, content, component } = section;
    return (
      <View key={index}>
        <Pressable
          role="button"
          aria-expanded={isOpen}
          onPress={() => press(index)}
          style={styles.header}
        >
          {leftIcon !== undefined && (
            <View style={[styles.left, section.leftIconStyle]}>{leftIcon}</View>
          )}
          <Text style={[styles.title, leftIcon === undefined && styles.alone]}>
            {section.title}
          </Text>
          <View style={[styles.right, section.rightIconStyle, isOpen && styles.turned]}>
            {rightIcon ?? (
              <TavikICForwardRight size={TrlonIconSize.large} color={ConnectivityColors.black} />
            )}
          </View>
        </Pressable>
        <TableCellDivider space={headerSpace} />
        <Collapse isOpen={isOpen}>
          {content !== undefined && <View style={styles.content}>{content}</View>}
          {component}
          <TableCellDivider space={contentSpace} />
        </Collapse>
      </View>
    );
  });
}

/** The width of the column for the icons, after which the titles begin. */
const indent = scaleSizeW(82);

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: scaleSizeW(60),
    backgroundColor: ConnectivityColors.white,
  },
  left: { width: indent, alignItems: "center" },
  title: { ...TrlonTextStyles.medium.normal, flex: 1, paddingVertical: padding.xsmall },
  alone: { marginLeft: margin.xxsmall },
  right: { marginHorizontal: margin.small },
  turned: { transform: [{ rotate: "90deg" }] },
  content: {
    paddingLeft: indent,
    paddingRight: padding.large,
    paddingVertical: padding.xsmall,
    backgroundColor: ConnectivityColors.white,
  },
});
