import UIKit

/// Shows the app, and stays below the host's own screens so that the app's scenes wait as they are.
@objc
public final class KelvoOwnerViewController: UIViewController {
  private let launchProperties: [AnyHashable: Any]
  private let onHandOff: () -> Void
  private var messageListener: String?
  private var hasAppeared = false
  private var orientations: UIInterfaceOrientationMask = .portrait
  private var absentStatusBarStyle: UIStatusBarStyle = .darkContent

  /// In `onHandOff` read `finishShared` and show the screen that it names. Let go of this controller only to sign out.
  @objc
  public init(usedLanguage: String, countryCodeOfAccount: String, onHandOff: @escaping () -> Void) {
    self.launchProperties = ["usedLanguage": usedLanguage, "countryCodeOfAccount": countryCodeOfAccount]
    self.onHandOff = onHandOff
    super.init(nibName: nil, bundle: nil)
    // The app has light screens only: in a dark host the system's own parts would draw white on white.
    overrideUserInterfaceStyle = .light
  }

  @available(*, unavailable)
  required init?(coder: NSCoder) {
    fatalError("init(coder:) is not supported")
  }

  deinit {
    if let messageListener {
      BrownfieldMessaging.removeListener(id: messageListener)
    }
  }

  override public var supportedInterfaceOrientations: UIInterfaceOrientationMask { orientations }

  override public func loadView() {
    let center = NotificationCenter.default
    center.addObserver(self, selector: #selector(handOff), name: .init("popToNative"), object: nil)
    center.addObserver(self, selector: #selector(allowEdgeSwipe(_:)), name: .init("setNativeBackEnabled"), object: nil)
    messageListener = BrownfieldMessaging.addListener { [weak self] message in
      guard message["name"] as? String == "orientation" else { return }
      let isLandscape = message["orientation"] as? String == "landscape"
      DispatchQueue.main.async { self?.turn(to: isLandscape ? .landscapeLeft : .portrait) }
    }

    let manager = ReactNativeHostManager.shared
    manager.initialize()
    do {
      view = try manager.loadView(moduleName: "KelvoOwner", initialProps: launchProperties, launchOptions: nil)
    } catch {
      fatalError("The app could not be loaded: \(error)")
    }
  }

  override public func viewWillAppear(_ animated: Bool) {
    super.viewWillAppear(animated)
    swapStatusBarStyle()
  }

  override public func viewDidAppear(_ animated: Bool) {
    super.viewDidAppear(animated)
    if hasAppeared {
      returnToApp()
    }
    hasAppeared = true
  }

  /// Tells the app that it is in front again, as iOS changes no app state when one screen makes room for another. Call it
  /// when a screen has closed that did not cover the whole app, such as a sheet: this controller hears nothing of those.
  @objc
  public func returnToApp() {
    BrownfieldMessaging.sendMessage(["event": "returnToApp"])
  }

  override public func viewWillDisappear(_ animated: Bool) {
    super.viewWillDisappear(animated)
    swapStatusBarStyle()
    setBackSwipes(enabled: true)
  }

  @objc
  private func handOff() {
    onHandOff()
  }

  @objc
  private func allowEdgeSwipe(_ notification: Notification) {
    guard navigationController?.topViewController === self else { return }
    setBackSwipes(enabled: notification.userInfo?["enabled"] as? Bool ?? true)
  }

  private func setBackSwipes(enabled: Bool) {
    navigationController?.interactivePopGestureRecognizer?.isEnabled = enabled
    // From iOS 26 on a swipe that begins anywhere on the screen leads back too. Older compilers do not know it.
    #if compiler(>=6.2)
    if #available(iOS 26.0, *) {
      navigationController?.interactiveContentPopGestureRecognizer?.isEnabled = enabled
    }
    #endif
  }

  /// The host and the app share one status bar: each finds it again as it left it.
  private func swapStatusBarStyle() {
    let style = UIApplication.shared.statusBarStyle
    UIApplication.shared.setStatusBarStyle(absentStatusBarStyle, animated: false)
    absentStatusBarStyle = style
  }

  private func turn(to wanted: UIInterfaceOrientationMask) {
    orientations = wanted
    if #available(iOS 16.0, *) {
      setNeedsUpdateOfSupportedInterfaceOrientations()
      viewIfLoaded?.window?.windowScene?.requestGeometryUpdate(.iOS(interfaceOrientations: wanted))
    }
  }
}
