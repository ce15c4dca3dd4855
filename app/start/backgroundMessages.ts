import { push } from "#/platform/push";

push.onReceivedInBackground(() => console.log("Message handled in the background!"));
