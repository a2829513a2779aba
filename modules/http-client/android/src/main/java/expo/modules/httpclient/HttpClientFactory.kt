package expo.modules.httpclient

import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit.MINUTES
import okhttp3.Dispatcher
import okhttp3.OkHttpClient

/**
 * React Native's own client, made fit for bad lines. It has no cache: that would keep a user's answers after the
 * sign-out, and give them to the next user.
 */
internal object HttpClientFactory : OkHttpClientFactory {
  override fun createNewNetworkModuleClient(): OkHttpClient {
    val liveConnections = LiveConnections()
    return OkHttpClientProvider.createClientBuilder()
      .readTimeout(1, MINUTES)
      .connectionPool(liveConnections.pool)
      // Beyond five calls to a host, the next would wait for one of them, and its own time begin only afterwards.
      .dispatcher(Dispatcher().apply { maxRequestsPerHost = maxRequests })
      .addInterceptor(liveConnections)
      .addInterceptor(BodiesSentOnce)
      .addNetworkInterceptor(BodiesSentOnce.Redirects)
      .build()
  }
}
