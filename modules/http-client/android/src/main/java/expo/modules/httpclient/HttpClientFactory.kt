package expo.modules.httpclient

import android.content.Context
import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.File
import okhttp3.Cache
import okhttp3.Dispatcher
import okhttp3.OkHttpClient

/** React Native's own client, made fit for bad lines. */
internal class HttpClientFactory(context: Context) : OkHttpClientFactory {
  // One for all clients: two would spoil each other's files.
  private val cache by lazy { Cache(File(context.cacheDir, "http-cache"), 10L * 1024 * 1024) }

  override fun createNewNetworkModuleClient(): OkHttpClient {
    val liveConnections = LiveConnections()
    return OkHttpClientProvider.createClientBuilder()
      .cache(cache)
      .connectionPool(liveConnections.pool)
      // Beyond five calls to a host, the next would wait for one of them, and its own time begin only afterwards.
      .dispatcher(Dispatcher().apply { maxRequestsPerHost = maxRequests })
      .addInterceptor(liveConnections)
      .addInterceptor(BodiesSentOnce)
      .addNetworkInterceptor(BodiesSentOnce.Redirects)
      .addNetworkInterceptor(PicturesNotKept)
      .build()
  }
}
