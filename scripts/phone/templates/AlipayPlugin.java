package APP_ID;

import com.alipay.sdk.app.PayTask;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import java.util.Map;

/** Hands an order to Alipay's kit and tells how the payment went. */
@CapacitorPlugin(name = "Alipay")
public class AlipayPlugin extends Plugin {

    @PluginMethod
    public void pay(PluginCall call) {
        String order = call.getString("order", "");
        // The kit waits until the member is back.
        new Thread(() -> {
            Map<String, String> result = new PayTask(getActivity()).payV2(order, true);
            call.resolve(new JSObject().put("resultStatus", result.get("resultStatus")));
        }).start();
    }
}
