// The smallest app of the same kind, with a stack, tabs and one overlay. It shows what the framework itself costs.
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { useState } from "react";
import { AppRegistry, Modal, Pressable, Text, View } from "react-native";

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();

function Start() {
  const [open, setOpen] = useState(false);
  return (
    <View>
      <Pressable onPress={() => setOpen(true)}>
        <Text>The first screen</Text>
      </Pressable>
      <Modal visible={open} transparent>
        <Text onPress={() => setOpen(false)}>An overlay</Text>
      </Modal>
    </View>
  );
}

const Home = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="start" component={Start} />
    <Tabs.Screen name="other" component={Start} />
  </Tabs.Navigator>
);

AppRegistry.registerComponent("main", () => () => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="home" component={Home} />
    </Stack.Navigator>
  </NavigationContainer>
));
AppRegistry.runApplication("main", { rootTag: document.getElementById("root") });
