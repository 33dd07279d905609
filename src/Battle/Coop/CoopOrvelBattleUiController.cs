namespace Orvel.InGame;

/// <summary>A battle together is won or lost by all, whoever still stands.</summary>
public sealed class CoopOrvelBattleUiController : OrvelBattleUiController
{
    private CoopOrvelBattleMain Coop => (CoopOrvelBattleMain)battleMain;

    /// <summary>Whoever is down gets no further block.</summary>
    public override bool isLoseUIView() => Coop.IsDown || base.isLoseUIView();

    /// <summary>Whoever watches can leave at any time.</summary>
    public override void SetEnableMenuButton(bool on) => base.SetEnableMenuButton(on || Coop.IsGhost);

    /// <summary>An own blow that seems to be the last one counts when the room has heard of it.</summary>
    public override void SetWin()
    {
        if (Coop.IsWon)
            base.SetWin();
    }

    public override void OpenWinAfterBoss()
    {
        if (!Coop.IsWon)
            return;
        battleMain.SetSettled(true);
        battleMain.uimanager.OnWinOpen();
    }

    public override void SetGameOver()
    {
        if (!Coop.IsWon)
            base.SetGameOver();
    }
}
