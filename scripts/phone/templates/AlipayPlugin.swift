import Capacitor

/// Hands an order to Alipay's kit and tells how the payment went.
@objc(AlipayPlugin)
public class AlipayPlugin: CAPPlugin, CAPBridgedPlugin {
    public let identifier = "AlipayPlugin"
    public let jsName = "Alipay"
    public let pluginMethods: [CAPPluginMethod] = [
        CAPPluginMethod(name: "pay", returnType: CAPPluginReturnPromise)
    ]

    private var paying: CAPPluginCall?

    override public func load() {
        NotificationCenter.default.addObserver(
            self, selector: #selector(comeBack(_:)), name: .capacitorOpenURL, object: nil)
    }

    @objc func pay(_ call: CAPPluginCall) {
        paying = call
        let scheme = "\(Bundle.main.bundleIdentifier ?? "").alipay"
        DispatchQueue.main.async {
            // Called when the member paid in a page of the kit, without the Alipay app.
            AlipaySDK.defaultService().payOrder(call.getString("order", ""), fromScheme: scheme) { self.finish($0) }
        }
    }

    /// The Alipay app leads back with its result in the address.
    @objc private func comeBack(_ notification: Notification) {
        guard let object = notification.object as? [String: Any?],
              let url = object["url"] as? URL, url.host == "safepay" else { return }
        AlipaySDK.defaultService().processOrder(withPaymentResult: url) { self.finish($0) }
    }

    private func finish(_ result: [AnyHashable: Any]?) {
        paying?.resolve(["resultStatus": result?["resultStatus"] ?? ""])
        paying = nil
    }
}
