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
        OkHttpClientProvider.setOkHttpClientFactory(HttpClientFactory(context))
      }
    }
    return listOf(handler)
  }
}
