package expo.modules.httpclient

import okhttp3.Interceptor
import okhttp3.Response

/** Pictures have a cache of their own, and would drive the back ends' answers out of this one. */
internal object PicturesNotKept : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val response = chain.proceed(chain.request())
    if (response.body?.contentType()?.type != "image") return response
    return response.newBuilder().header("Cache-Control", "no-store").build()
  }
}
