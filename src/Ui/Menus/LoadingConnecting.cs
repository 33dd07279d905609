using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Keeps touches away while the game waits for the server, and says so when that takes long. There is one for the whole run;
/// requests are counted, so it stays until the last one has ended.
/// </summary>
public class LoadingConnecting : Component
{
    private const string PrefabPath = "Loading_Connecting";
    private const float PatienceSeconds = 0.5f;

    private static LoadingConnecting? m_instance;
    private static int viewTaskCount;

    private SceneObject _notice = null!;
    private TouchGuardScope? _touchGuard;
    private float _waited;

    public static LoadingConnecting Instance
    {
        get
        {
            if (!m_instance.IsAlive())
            {
                m_instance = Prefab.Load(PrefabPath).Make<LoadingConnecting>();
                m_instance.Object.KeepAcrossScenes();
            }
            return m_instance;
        }
    }

    public static bool IsViewing => m_instance.IsAlive() && m_instance.Object.IsOn;

    /// <summary>How often <see cref="Hide"/> has ended all requests; those from before count no longer.</summary>
    internal static int Endings { get; private set; }

    public static void ViewRequest()
    {
        viewTaskCount++;
        if (viewTaskCount > 0)
            View();
    }

    public static void HideRequest()
    {
        viewTaskCount--;
        if (viewTaskCount <= 0)
            Hide();
    }

    public static void View()
    {
        viewTaskCount = Math.Max(viewTaskCount, 1);
        Instance.Object.IsOn = true;
    }

    public static void Hide()
    {
        viewTaskCount = 0;
        Endings++;
        if (IsViewing)
            Instance.Object.IsOn = false;
    }

    protected override void OnEnabled()
    {
        _touchGuard = new TouchGuardScope();
        _waited = 0;
        _notice.IsOn = false;
    }

    protected override void OnDisabled() => _touchGuard?.Dispose();

    protected override void OnFrame()
    {
        var isExplained = InGame_CommonNetworkErrorWindowManager.IsOpen || FadeManager.Instance.IsActive_Loading;
        _waited = isExplained ? 0 : _waited + Clock.RealFrameTime;
        _notice.IsOn = _waited >= PatienceSeconds;
    }
}
