export const environment = {
  title: "You are in %{name} environment now!!!",
  close: "close",
};
