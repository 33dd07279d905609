namespace Orvel.InGame;

/// <summary>A battle together is won by all, whoever still stands.</summary>
public sealed class CoopOrvelBattleUiController : OrvelBattleUiController
{
    public override void OpenWinAfterBoss()
    {
        if (!battleMain.EnemysManagerObj.IsDefeatLastWave())
            return;
        battleMain.SetSettled(true);
        battleMain.uimanager.OnWinOpen();
    }
}
