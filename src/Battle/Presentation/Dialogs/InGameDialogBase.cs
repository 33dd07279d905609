using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>
/// A dialog of the battle. The <see cref="GameUIManager"/> opens it by name: it is set up, shown, and then given what it has
/// to tell. Once hidden it leaves and ends by itself.
/// </summary>
public class InGameDialogBase : ScreenBase
{
    private const string Shown = "IsShow", Gone = "Hidden";

    /// <summary>The name by which it was opened.</summary>
    public string dialogname { get; set; } = "";

    public OrvelBattleMain battleMainObj { get; private set; } = null!;

    public bool isOpen { get; private set; }

    public override bool CanNotAction => !TakesTouches;

    /// <summary>The battle behind it turns dark.</summary>
    public virtual bool IsShading => true;

    private StateMachine Motion => field ??= this.Get<StateMachine>()!;

    public virtual void Setup(OrvelBattleMain battle) => battleMainObj = battle;

    /// <summary>It mostly comes by itself, while the player taps at his block or at what was there before.</summary>
    public override void Show()
    {
        base.Show();
        Input.LetSee();
        isOpen = true;
        if (IsShading)
            battleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_CMN_WINDOW2);
        Motion.Set(Shown, true);
        battleMainObj.uimanager.FadeShade();
        SpareSecondTap();
    }

    public override void Hide()
    {
        if (!isOpen)
            return;
        isOpen = false;
        TakesTouches = false;
        Motion.Set(Shown, false);
        battleMainObj.uimanager.FadeShade();
        battleMainObj.uimanager.TopDialog?.SpareSecondTap();
    }

    /// <summary>In battle the back key presses a button of the dialog, or does nothing.</summary>
    public override void BackKey()
    {
    }

    /// <summary>Closes for a button of the dialog; false when another one was pressed before.</summary>
    protected bool Choose()
    {
        if (!isOpen)
            return false;
        Hide();
        return true;
    }

    /// <summary>The dialog has left.</summary>
    protected virtual void HideEvent() => battleMainObj.uimanager.RemoveDialog(this);

    /// <summary>Who taps twice, or presses the back key twice, means the dialog that he saw, not the one that comes up in its place.</summary>
    protected void SpareSecondTap()
    {
        TakesTouches = false;
        Delay.Call(() => TakesTouches = isOpen, Input.SecondsOfDoubleTap, owner: Object);
    }

    protected override void OnFrame()
    {
        if (isOpen || Motion.State != Gone)
            return;
        HideEvent();
        Object.Destroy();
    }
}
