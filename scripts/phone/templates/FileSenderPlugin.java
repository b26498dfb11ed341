package APP_ID;

import android.util.Base64;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import java.io.ByteArrayOutputStream;
import java.io.File;
import java.io.FileInputStream;
import java.io.FileOutputStream;
import java.io.IOException;
import java.io.InputStream;
import java.io.OutputStream;
import java.net.HttpURLConnection;
import java.net.URL;

/** Sends what is too long for one text: it comes in pieces and waits in a file. */
@CapacitorPlugin(name = "FileSender")
public class FileSenderPlugin extends Plugin {

    private File body() {
        return new File(getContext().getCacheDir(), "upload");
    }

    @PluginMethod
    public void add(PluginCall call) {
        try (OutputStream file = new FileOutputStream(body(), call.getBoolean("more", false))) {
            file.write(Base64.decode(call.getString("piece", ""), Base64.DEFAULT));
            call.resolve();
        } catch (IOException failure) {
            call.reject(failure.getMessage());
        }
    }

    @PluginMethod
    public void send(PluginCall call) {
        new Thread(() -> {
            try {
                call.resolve(post(call.getString("address", ""), call.getString("type", "")));
            } catch (IOException failure) {
                call.reject(failure.getMessage());
            } finally {
                body().delete();
            }
        }).start();
    }

    private JSObject post(String address, String type) throws IOException {
        HttpURLConnection server = (HttpURLConnection) new URL(address).openConnection();
        try {
            server.setRequestMethod("POST");
            server.setDoOutput(true);
            server.setConnectTimeout(60_000);
            server.setReadTimeout(60_000);
            server.setFixedLengthStreamingMode(body().length());
            server.setRequestProperty("Content-Type", type);
            try (InputStream file = new FileInputStream(body()); OutputStream out = server.getOutputStream()) {
                copy(file, out);
            }
            int status = server.getResponseCode();
            ByteArrayOutputStream text = new ByteArrayOutputStream();
            try (InputStream answer = status < 400 ? server.getInputStream() : server.getErrorStream()) {
                if (answer != null) copy(answer, text);
            }
            return new JSObject().put("status", status).put("text", text.toString("UTF-8"));
        } finally {
            server.disconnect();
        }
    }

    private static void copy(InputStream from, OutputStream to) throws IOException {
        byte[] part = new byte[64 * 1024];
        for (int length = from.read(part); length >= 0; length = from.read(part)) to.write(part, 0, length);
    }
}
