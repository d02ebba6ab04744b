const { withMainApplication } = require('expo/config-plugins');

const BEGIN = 'super.onCreate()\n';
const LISTENING = `${BEGIN}
    if (android.os.Build.VERSION.SDK_INT >= android.os.Build.VERSION_CODES.S) {
      val listener = android.media.AudioManager.OnModeChangedListener { mode ->
        reactHost.currentReactContext?.emitDeviceEvent("audioMode", mode)
      }
      getSystemService(android.media.AudioManager::class.java).addOnModeChangedListener(mainExecutor, listener)
    }
`;

/** Android tells the app when a call comes and ends, from version 12 on: the film that it has stopped can go on. */
module.exports = (config) =>
  withMainApplication(config, ({ modResults, ...own }) => {
    const contents = modResults.contents.replace(BEGIN, LISTENING);
    if (contents === modResults.contents) throw new Error('MainApplication begins in another way than expected.');
    return { ...own, modResults: { ...modResults, contents } };
  });
