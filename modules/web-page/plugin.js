const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');

const PACKAGES = 'PackageList(this).packages.apply {';
const OWN = `${PACKAGES}
          removeAll { it is com.reactnativecommunity.webview.RNCWebViewPackage }
          add(wiggleloom.WebPagePackage())`;

const withSource = (config) =>
  withDangerousMod(config, [
    'android',
    (own) => {
      const folder = join(own.modRequest.platformProjectRoot, 'app/src/main/java/wiggleloom');
      mkdirSync(folder, { recursive: true });
      copyFileSync(join(__dirname, 'WebPagePackage.java'), join(folder, 'WebPagePackage.java'));
      return own;
    },
  ]);

/** Android shows web pages by `WebPagePackage` in the place of the library's own. */
module.exports = (config) =>
  withMainApplication(withSource(config), ({ modResults, ...own }) => {
    const contents = modResults.contents.replace(PACKAGES, OWN);
    if (contents === modResults.contents) throw new Error('MainApplication lists its packages in another way.');
    return { ...own, modResults: { ...modResults, contents } };
  });
