package APP_ID;

import android.os.Bundle;
import com.getcapacitor.BridgeActivity;

public class MainActivity extends BridgeActivity {

    @Override
    public void onCreate(Bundle savedInstanceState) {
        registerPlugin(AlipayPlugin.class);
        registerPlugin(CameraAccessPlugin.class);
        registerPlugin(FileSenderPlugin.class);
        super.onCreate(savedInstanceState);
        getBridge().getWebView().setWebChromeClient(new FilmScreen(getBridge()));
    }
}
