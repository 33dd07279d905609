namespace Orvel.InGame;

/// <summary>The battle is decided, or given up.</summary>
public partial class OrvelBattleUiController
{
    /// <summary>While a boss gives its last show, that opens the result.</summary>
    public virtual void SetWin()
    {
        battleMain.SetSettled(true);
        if (!battleMain.EnemysManagerObj.IsBossFinishing)
            uiManager.OnWinOpen();
    }

    /// <summary>The last boss has gone. If the party has fallen with it, only a continue wins.</summary>
    public virtual void OpenWinAfterBoss()
    {
        if (battleMain.EnemysManagerObj.IsDefeatLastWave() && battleMain.PartyMembersManagerObj.GetNowHP() > 0)
            uiManager.OnWinOpen();
    }

    public virtual void SetLose()
    {
        uiManager.OnLoseOpen();
        battleMain.SetSettled(true);
    }

    public virtual void SetGameOver()
    {
        battleMain.SetSettled(true);
        uiManager.CloseLose();
        uiManager.OnGameOverOpen();
    }

    /// <param name="isTimeOut">The time to think has run out; only versus tells the two apart.</param>
    public virtual void SelectGiveupByMenu(bool isTimeOut)
    {
        battleMain.isGiveupSelectedByMenu = true;
        SetGameOver();
    }
}
