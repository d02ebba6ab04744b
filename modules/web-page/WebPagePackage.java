package wiggleloom;

import android.graphics.Bitmap;
import android.view.View;
import android.webkit.PermissionRequest;
import android.webkit.WebChromeClient;
import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.uimanager.ViewManager;
import com.reactnativecommunity.webview.RNCWebChromeClient;
import com.reactnativecommunity.webview.RNCWebView;
import com.reactnativecommunity.webview.RNCWebViewManager;
import com.reactnativecommunity.webview.RNCWebViewPackage;
import com.reactnativecommunity.webview.RNCWebViewWrapper;
import java.util.Collections;
import java.util.List;

/**
 * Web pages inside the app. The library gives the camera to any page that asks, once the app may use it for a child's
 * photo; here none gets it.
 */
public class WebPagePackage extends RNCWebViewPackage {
  @Override
  public List<ViewManager> createViewManagers(ReactApplicationContext context) {
    return Collections.singletonList(new Manager());
  }

  private static class Manager extends RNCWebViewManager {
    /** Some properties bring the library's own client back. What is to be loaded loads after this. */
    @Override
    protected void onAfterUpdateTransaction(RNCWebViewWrapper view) {
      RNCWebView page = view.getWebView();
      WebChromeClient client = page.getWebChromeClient();
      if (!(client instanceof Client)) page.setWebChromeClient(new Client(page, client));
      super.onAfterUpdateTransaction(view);
    }
  }

  private static class Client extends RNCWebChromeClient {
    /** Knows how to show a film on the whole screen. */
    private final WebChromeClient films;

    Client(RNCWebView page, WebChromeClient films) {
      super(page);
      this.films = films;
    }

    @Override
    public void onPermissionRequest(PermissionRequest request) {
      request.deny();
    }

    @Override
    public Bitmap getDefaultVideoPoster() {
      return films.getDefaultVideoPoster();
    }

    @Override
    public void onShowCustomView(View view, CustomViewCallback callback) {
      films.onShowCustomView(view, callback);
    }

    @Override
    public void onHideCustomView() {
      films.onHideCustomView();
    }
  }
}
