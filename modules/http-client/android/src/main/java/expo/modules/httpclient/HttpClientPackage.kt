package expo.modules.httpclient

import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactNativeHostHandler

/** Sets the app's HTTP clients before React Native and Expo's `fetch` make theirs. */
class HttpClientPackage : Package {
  override fun createReactNativeHostHandlers(context: Context): List<ReactNativeHostHandler> {
    val handler = object : ReactNativeHostHandler {
      override fun onWillCreateReactInstance(useDeveloperSupport: Boolean) {
        OkHttpClientProvider.setOkHttpClientFactory(HttpClientFactory)
      }

      // Expo leaves it to its handlers to end the app, and without that a blank window stays.
      override fun onReactInstanceException(useDeveloperSupport: Boolean, exception: Exception): Unit = throw exception
    }
    return listOf(handler)
  }
}
