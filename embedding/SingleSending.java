package com.kelvo.owner.kit;

import android.content.Context;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import java.net.Socket;
import java.net.SocketTimeoutException;
import okhttp3.Cache;
import okhttp3.Connection;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Protocol;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okhttp3.internal.http2.ErrorCode;
import okhttp3.internal.http2.StreamResetException;
import okio.BufferedSink;

/**
 * Sends the body of a call once. When a connection breaks that was used before, Android's HTTP client repeats the call by
 * itself, and an order that the server had already carried out would stand there twice. Calls without a body are repeated.
 */
public final class SingleSending {
  private static Cache cache;

  private SingleSending() {}

  /** Gives React Native its own client with this addition. Call it before React Native starts. */
  public static void install(Context context) {
    if (cache != null) return;
    // Two caches must not share a folder, and React Native makes a client for each of its modules.
    cache = OkHttpClientProvider.createClientBuilder(context).build().cache();
    OkHttpClientProvider.setOkHttpClientFactory(
        () -> addTo(OkHttpClientProvider.createClientBuilder().cache(cache)).build());
  }

  public static OkHttpClient.Builder addTo(OkHttpClient.Builder client) {
    // The client decides by the body that it was given whether to repeat the call, so that body is wrapped.
    return client
        .addInterceptor(chain -> chain.proceed(withSingleBody(chain.request())))
        .addNetworkInterceptor(SingleSending::send);
  }

  private static Request withSingleBody(Request request) {
    RequestBody body = request.body();
    return body == null ? request : request.newBuilder().method(request.method(), new SingleBody(body)).build();
  }

  private static Response send(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    if (!(request.body() instanceof SingleBody)) return chain.proceed(request);
    SingleBody body = (SingleBody) request.body();
    body.mayGoAgain = closeIfEnded(chain.connection());
    try {
      Response response = chain.proceed(request);
      // With these the server has only said that the call belongs to another address or connection.
      body.mayGoAgain = response.code() == 307 || response.code() == 308 || response.code() == 421;
      return response;
    } catch (StreamResetException reset) {
      // With this code the server says that it has not begun, as when it is about to end the connection.
      body.mayGoAgain = reset.errorCode == ErrorCode.REFUSED_STREAM;
      throw reset;
    }
  }

  /**
   * Closes a kept connection that the server has ended meanwhile, so that nothing goes out on it. The client itself looks
   * only after ten idle seconds, and many servers end it after five. With HTTP/2 it always knows.
   */
  private static boolean closeIfEnded(Connection connection) throws IOException {
    if (connection.protocol() != Protocol.HTTP_1_1) return false;
    Socket socket = connection.socket();
    int timeout = socket.getSoTimeout();
    try {
      socket.setSoTimeout(1);
      socket.getInputStream().read();
    } catch (SocketTimeoutException stillOpen) {
      socket.setSoTimeout(timeout);
      return false;
    } catch (IOException broken) {
      // Closed below.
    }
    socket.close();
    return true;
  }

  private static final class SingleBody extends RequestBody {
    private final RequestBody body;
    private boolean mayGoAgain;

    SingleBody(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return !mayGoAgain || body.isOneShot();
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
