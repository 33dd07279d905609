namespace Orvel.InGame;

/// <summary>Nothing in one's own battle wins a match; a fallen party loses it.</summary>
public sealed class MatchOrvelBattleUiController : OrvelBattleUiController
{
    private MatchPlayOrvelBattleMain Match => (MatchPlayOrvelBattleMain)battleMain;

    public override void SetWin()
    {
    }

    public override void SetLose() => Match.Fall(isGiveup: false);

    public override void SetGameOver() => Match.Fall(isGiveup: true);

    public override void SelectGiveupByMenu(bool isTimeOut)
    {
        battleMain.isGiveupSelectedByMenu = true;
        Match.Fall(isGiveup: true);
    }
}
