package APP_ID;

import android.Manifest;
import com.getcapacitor.Plugin;
import com.getcapacitor.annotation.CapacitorPlugin;
import com.getcapacitor.annotation.Permission;

/** Tells whether the app may use the camera, and asks for it. */
@CapacitorPlugin(
    name = "CameraAccess",
    permissions = @Permission(alias = "camera", strings = { Manifest.permission.CAMERA })
)
public class CameraAccessPlugin extends Plugin {}
