package expo.modules.httpclient

import android.os.SystemClock
import java.net.SocketTimeoutException
import java.util.concurrent.TimeUnit.MILLISECONDS
import java.util.concurrent.TimeUnit.MINUTES
import java.util.concurrent.TimeUnit.NANOSECONDS
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.Response

private const val MINUTE = 60_000L

/**
 * Keeps calls off connections that have died unnoticed, on which each would fail. Pings would find them, too, but also
 * end every longer transfer on a slow line, where their answer queues behind it.
 */
internal class LiveConnections : Interceptor {
  /** A router forgets a connection that is idle for longer. */
  val pool = ConnectionPool(5, 1, MINUTES)

  @Volatile private var lastAnswer = 0L

  override fun intercept(chain: Interceptor.Chain): Response {
    // The pool's own clock stands still while the phone sleeps.
    if (SystemClock.elapsedRealtime() - lastAnswer > MINUTE) pool.evictAll()

    // OkHttp tests the connection of a call that has waited too long to read, not of one that its own limit has ended.
    val limit = NANOSECONDS.toMillis(chain.call().timeout().timeoutNanos())
    val patience = if (limit > 0) (limit * 9 / 10).toInt() else chain.readTimeoutMillis()
    val response = try {
      chain.withReadTimeout(patience, MILLISECONDS).proceed(chain.request())
    } catch (silence: SocketTimeoutException) {
      // The test takes a second, and the next call is often made at once.
      lastAnswer = 0L
      throw silence
    }
    if (response.networkResponse != null) lastAnswer = SystemClock.elapsedRealtime()
    return response
  }
}
