using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>
/// A dialog of the battle. The <see cref="GameUIManager"/> opens it by name: it is set up, shown, and then given what it has
/// to tell. Once hidden it leaves and ends by itself.
/// </summary>
public class InGameDialogBase : ScreenBase
{
    private const string In = "UI_Dialog_In", Out = "UI_Dialog_Out";

    private readonly ClipPlayer _clips = null!;

    /// <summary>The name by which it was opened.</summary>
    public string dialogname { get; set; } = "";

    public OrvelBattleMain battleMainObj { get; private set; } = null!;

    public bool isOpen { get; private set; }

    public bool isOpenAnimationPlaying => isOpen && _clips.IsPlaying;

    public virtual void Setup(OrvelBattleMain battle) => battleMainObj = battle;

    public override void Show()
    {
        isOpen = true;
        _clips.Play(In);
    }

    public override void Hide()
    {
        if (!isOpen)
            return;
        isOpen = false;
        _clips.Play(Out);
    }

    /// <summary>In battle the back key presses a button of the dialog, or does nothing.</summary>
    public override void BackKey()
    {
    }

    /// <summary>The dialog has left.</summary>
    protected virtual void HideEvent() => battleMainObj.uimanager.RemoveDialog(this);

    protected override void OnFrame()
    {
        if (isOpen || _clips.IsPlaying)
            return;
        HideEvent();
        Object.Destroy();
    }
}
