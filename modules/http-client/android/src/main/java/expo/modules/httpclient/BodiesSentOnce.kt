package expo.modules.httpclient

import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/** OkHttp sends a request again when the line breaks before the answer. An order would then be placed twice. */
internal object BodiesSentOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    return chain.proceed(request.newBuilder().method(request.method, OneShotBody(body)).build())
  }

  /** A server that names another address has not taken the request: there it may be sent. */
  object Redirects : Interceptor {
    override fun intercept(chain: Interceptor.Chain): Response {
      val body = chain.request().body
      val response = chain.proceed(chain.request())
      if (body is OneShotBody) body.isWantedElsewhere = response.code == 307 || response.code == 308
      return response
    }
  }
}

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  var isWantedElsewhere = false

  override fun isOneShot() = body.isOneShot() || !isWantedElsewhere

  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) {
    isWantedElsewhere = false
    body.writeTo(sink)
  }
}
