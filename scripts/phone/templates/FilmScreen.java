package APP_ID;

import android.app.Activity;
import android.content.pm.ActivityInfo;
import android.graphics.Color;
import android.view.View;
import android.view.ViewGroup;
import androidx.core.view.WindowCompat;
import androidx.core.view.WindowInsetsCompat;
import androidx.core.view.WindowInsetsControllerCompat;
import com.getcapacitor.Bridge;
import com.getcapacitor.BridgeWebChromeClient;

/** Lets a film fill the whole screen, also across it; the shell alone would end that at once. */
class FilmScreen extends BridgeWebChromeClient {

    private final Activity activity;
    private View film;
    private CustomViewCallback end;

    FilmScreen(Bridge bridge) {
        super(bridge);
        activity = bridge.getActivity();
    }

    @Override
    public void onShowCustomView(View view, CustomViewCallback callback) {
        if (film != null) onHideCustomView();
        film = view;
        end = callback;
        film.setBackgroundColor(Color.BLACK);
        screen().addView(film, ViewGroup.LayoutParams.MATCH_PARENT, ViewGroup.LayoutParams.MATCH_PARENT);
        activity.setRequestedOrientation(ActivityInfo.SCREEN_ORIENTATION_SENSOR);
        bars().hide(WindowInsetsCompat.Type.systemBars());
    }

    @Override
    public void onHideCustomView() {
        if (film == null) return;
        screen().removeView(film);
        film = null;
        activity.setRequestedOrientation(ActivityInfo.SCREEN_ORIENTATION_PORTRAIT);
        bars().show(WindowInsetsCompat.Type.systemBars());
        end.onCustomViewHidden();
    }

    private ViewGroup screen() {
        return (ViewGroup) activity.getWindow().getDecorView();
    }

    private WindowInsetsControllerCompat bars() {
        return WindowCompat.getInsetsController(activity.getWindow(), screen());
    }
}
