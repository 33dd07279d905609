using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Shows the player's controls only in turns of their own; alone, every turn is one.</summary>
public sealed class UISwitchController : Component
{
    private OrvelBattleMain _battle = null!;

    public void SetBattleMain(OrvelBattleMain driver) => _battle = driver;

    public void DisplayOnUI(bool on)
    {
        if (_battle.IsMatchOpponentOrvel)
            return;
        _battle.SwitchNextBlock(on);
        _battle.OrvelBattleTouchManagerObj.menuOpenButton?.Object.IsOn = on;
    }
}
