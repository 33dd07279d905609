using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The button that opens the pause menu.</summary>
public sealed class InGameMenuOpenButtonManager : Component
{
    private OrvelBattleTouchManager? _touches;

    public InMainGameButton m_MainGameButtonObj { get; set; } = null!;
    public Button m_BaseButtonObj { get; set; } = null!;

    public bool isPressed => m_MainGameButtonObj.onButtonDown;

    public void SetUp(OrvelBattleTouchManager touches) => _touches = touches;

    public void onButtonDown() => _touches?.OpenMenu();

    public void SetEnable(bool enable) => m_BaseButtonObj.IsInteractable = enable;

    public bool GetEnable() => m_BaseButtonObj.IsInteractable;

    public void Release() => m_MainGameButtonObj.onButtonDown = false;
}
