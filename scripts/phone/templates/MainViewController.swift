import Capacitor

class MainViewController: CAPBridgeViewController {
    override func capacitorDidLoad() {
        let plugins: [CAPPlugin] = [PLUGINS]
        plugins.forEach { bridge?.registerPluginInstance($0) }
    }
}
