/*
 * Clears the session state held by singletons and static classes on the scene's first frame, then
 * leaves for the title. The loading view is ended in the callback given to GoToTitle, not together
 * with the resets.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Every way back to the title leads through here: nothing of the session is left behind.</summary>
public sealed class ReBootManager : Component
{
    protected override void OnFirstFrame()
    {
        SessionData.Reset();
        ServerClock.Instance.SetFromDeviceTime();
        ApiCrypto.SessionToken = "";
        DefineNetwork.ForgetScene();
        FadeManager.Instance.ForgetScene();
        Input.AllowsSecondTouch = false;
        ResolutionRule.Apply();
        LoadingConnecting.Hide();
        TouchGuardManager.Instance.ResetFlagCounter();
        TouchGuardManager.Instance.ResetGuardScreen();
        Home_MiniCharaManager.ClearCache();
        CharaPanelPrefabData.Clear();
        AudioManager.InstanceOrNone?.Reset();
        AssetBundleManager.Instance.UnloadAssetAll();
        UnusedResources.Release();
        ToTitle.GoToTitle(static () =>
        {
            // Some ways here start the loading view first, as the option menu's Restart does,
            // while others lift it beforehand, so its state is checked.
            if (FadeManager.Instance.IsActive_Loading)
                FadeManager.Instance.EndLoading();
        });
    }
}
