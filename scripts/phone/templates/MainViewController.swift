import Capacitor

class MainViewController: CAPBridgeViewController {
    override func capacitorDidLoad() {
        #if canImport(AlipaySDK)
        bridge?.registerPluginInstance(AlipayPlugin())
        #endif
    }
}
