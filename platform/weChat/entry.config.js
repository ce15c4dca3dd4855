// WeChat answers by starting this activity, whose name and package it prescribes.
const { mkdir, writeFile } = require("node:fs/promises");
const { join } = require("node:path");
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require("expo/config-plugins");

const source = (appPackage) => `package ${appPackage}.wxapi;

import android.app.Activity;
import android.os.Bundle;
import android.util.Log;

import com.wechatlib.WeChatLibModule;

public class WXEntryActivity extends Activity {
  @Override
  protected void onCreate(Bundle savedInstanceState) {
    super.onCreate(savedInstanceState);
    try {
      WeChatLibModule.handleIntent(getIntent());
    } catch (RuntimeException failure) {
      // Any app can start this activity, with anything, and before the kit is registered.
      Log.w("WeChat", "An answer that the kit cannot take", failure);
    }
    finish();
  }
}
`;

const withActivityFile = (config) =>
  withDangerousMod(config, [
    "android",
    async (mod) => {
      const appPackage = mod.android.package;
      const folder = join(
        mod.modRequest.platformProjectRoot,
        "app/src/main/java",
        ...appPackage.split("."),
        "wxapi",
      );
      await mkdir(folder, { recursive: true });
      await writeFile(join(folder, "WXEntryActivity.java"), source(appPackage));
      return mod;
    },
  ]);

const withManifestEntry = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.activity = [
      ...(application.activity ?? []).filter(
        ({ $ }) => $["android:name"] !== ".wxapi.WXEntryActivity",
      ),
      {
        $: {
          "android:name": ".wxapi.WXEntryActivity",
          "android:exported": "true",
          "android:launchMode": "singleTask",
          "android:taskAffinity": mod.android.package,
          "android:theme": "@android:style/Theme.Translucent.NoTitleBar",
        },
      },
    ];
    return mod;
  });

module.exports = (config) => withManifestEntry(withActivityFile(config));
