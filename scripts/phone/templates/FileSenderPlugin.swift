import Capacitor
import Foundation

/// Sends what is too long for one text: it comes in pieces and waits in a file.
@objc(FileSenderPlugin)
public class FileSenderPlugin: CAPPlugin, CAPBridgedPlugin {
    public let identifier = "FileSenderPlugin"
    public let jsName = "FileSender"
    public let pluginMethods: [CAPPluginMethod] = [
        CAPPluginMethod(name: "add", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "send", returnType: CAPPluginReturnPromise)
    ]

    private let body = FileManager.default.temporaryDirectory.appendingPathComponent("upload")

    @objc func add(_ call: CAPPluginCall) {
        let piece = Data(base64Encoded: call.getString("piece", "")) ?? Data()
        do {
            if call.getBool("more", false) {
                let file = try FileHandle(forWritingTo: body)
                defer { try? file.close() }
                try file.seekToEnd()
                try file.write(contentsOf: piece)
            } else {
                try piece.write(to: body)
            }
            call.resolve()
        } catch {
            call.reject(error.localizedDescription)
        }
    }

    @objc func send(_ call: CAPPluginCall) {
        guard let address = URL(string: call.getString("address", "")) else {
            call.reject("No address")
            return
        }
        var request = URLRequest(url: address)
        request.httpMethod = "POST"
        request.setValue(call.getString("type", ""), forHTTPHeaderField: "Content-Type")
        URLSession.shared.uploadTask(with: request, fromFile: body) { data, response, error in
            try? FileManager.default.removeItem(at: self.body)
            if let answer = response as? HTTPURLResponse {
                call.resolve(["status": answer.statusCode, "text": String(decoding: data ?? Data(), as: UTF8.self)])
            } else {
                call.reject(error?.localizedDescription ?? "No answer")
            }
        }.resume()
    }
}
