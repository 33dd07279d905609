using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The button that opens the pause menu.</summary>
public sealed class InGameMenuOpenButtonManager : Component
{
    private OrvelBattleTouchManager? _touches;
    private bool _isEnabled = true;

    public InMainGameButton m_MainGameButtonObj { get; set; } = null!;
    public Button m_BaseButtonObj { get; set; } = null!;

    public bool isPressed => m_MainGameButtonObj.onButtonDown;

    public void SetUp(OrvelBattleTouchManager touches) => _touches = touches;

    public void onButtonDown() => _touches?.OpenMenu();

    /// <summary>In auto mode it can always be pressed, for each block hangs there for a moment only.</summary>
    public void SetEnable(bool enable)
    {
        _isEnabled = enable;
        m_BaseButtonObj.IsInteractable = enable || _touches is { battleMainObj.isAutoMode: true };
    }

    public bool GetEnable() => _isEnabled;

    public void Release() => m_MainGameButtonObj.onButtonDown = false;
}
