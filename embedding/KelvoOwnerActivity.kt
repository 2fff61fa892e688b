package com.kelvo.owner.kit

import android.content.Intent
import android.content.res.Configuration
import android.os.Bundle
import androidx.activity.OnBackPressedCallback
import androidx.core.view.WindowCompat
import androidx.lifecycle.Lifecycle
import com.facebook.react.modules.core.PermissionAwareActivity
import com.facebook.react.modules.core.PermissionListener
import expo.modules.brownfield.BrownfieldMessaging
import expo.modules.brownfield.BrownfieldNavigationState

/** Shows the app, and stays below the host's own screens so that the app's scenes wait as they are. */
abstract class KelvoOwnerActivity : BrownfieldActivity(), PermissionAwareActivity {
  protected abstract val usedLanguage: String
  protected abstract val countryCodeOfAccount: String

  /** Read `finishShared` and start the screen that it names. Finish this activity only to sign the user out. */
  protected abstract fun onHandOff()

  private val reactHost
    get() = ReactNativeHostManager.shared.getReactHost()

  private var permissionListener: PermissionListener? = null
  private var waitingAnswer: (() -> Unit)? = null

  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    WindowCompat.setDecorFitsSystemWindows(window, false)
    // The app is white behind the status bar. The dark icons that it asks for are lost when it asks before `onResume`.
    WindowCompat.getInsetsController(window, window.decorView).isAppearanceLightStatusBars = true
    SingleSending.install(application)
    ReactNativeHostManager.shared.initialize(application)

    val launchProperties = Bundle()
    launchProperties.putString("usedLanguage", usedLanguage)
    launchProperties.putString("countryCodeOfAccount", countryCodeOfAccount)
    setContentView(ReactNativeViewFactory.createFrameLayout(this, this, "KelvoOwner", launchProperties))

    // `popToNative` is a press of Back during which this switch is on.
    BrownfieldNavigationState.nativeBackEnabled = false
    onBackPressedDispatcher.addCallback(
        this,
        object : OnBackPressedCallback(true) {
          override fun handleOnBackPressed() {
            if (BrownfieldNavigationState.nativeBackEnabled) {
              onHandOff()
            } else if (reactHost?.onBackPressed() != true) {
              finish()
            }
          }
        },
    )
  }

  @Suppress("DEPRECATION", "OVERRIDE_DEPRECATION")
  override fun onActivityResult(requestCode: Int, resultCode: Int, data: Intent?) {
    super.onActivityResult(requestCode, resultCode, data)
    reactHost?.onActivityResult(this, requestCode, resultCode, data)
  }

  override fun onWindowFocusChanged(hasFocus: Boolean) {
    super.onWindowFocusChanged(hasFocus)
    reactHost?.onWindowFocusChange(hasFocus)
  }

  override fun onConfigurationChanged(newConfig: Configuration) {
    super.onConfigurationChanged(newConfig)
    reactHost?.onConfigurationChanged(this)
  }

  override fun requestPermissions(permissions: Array<String>, requestCode: Int, listener: PermissionListener?) {
    permissionListener = listener
    requestPermissions(permissions, requestCode)
  }

  override fun onRequestPermissionsResult(requestCode: Int, permissions: Array<String>, grantResults: IntArray) {
    super.onRequestPermissionsResult(requestCode, permissions, grantResults)
    val answer: () -> Unit = {
      if (permissionListener?.onRequestPermissionsResult(requestCode, permissions, grantResults) == true) {
        permissionListener = null
      }
    }
    // The answer comes while the system's question still pauses the activity; the app could open nothing then.
    if (lifecycle.currentState.isAtLeast(Lifecycle.State.RESUMED)) answer() else waitingAnswer = answer
  }

  override fun onPostResume() {
    super.onPostResume()
    waitingAnswer?.invoke()
    waitingAnswer = null
  }

  companion object {
    /** Hears all that the app tells the host, on the thread of the app's script. Add it once, before the app is shown. */
    @JvmStatic
    fun addMessageListener(listener: (Map<String, Any?>) -> Unit) {
      BrownfieldMessaging.addListener(listener)
    }

    /** Tells the app something, from any screen. */
    @JvmStatic fun sendMessage(message: Map<String, Any?>) = BrownfieldMessaging.sendMessage(message)
  }
}
