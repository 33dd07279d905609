/*
 * Runs the screen on which parties are edited, from loading to saving on departure. Init sets up
 * header and footer and starts loading the parties; the loading display ends once they can be
 * seen. Leaving by header or footer goes through SaveAndLeave, and m_isEndMenu refuses input from
 * then on.
 */
using System.Collections;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The player's parties, to change them. What he has changed is saved when he goes.</summary>
[Screen(DefineOutGameUI.FORMATION, IsCurtained = true, IsRoot = true)]
public class OutGame_FormationUI : Menubase
{
    protected FormationSelectUI formationSelectUI = null!;

    private bool m_isEndMenu;

    public override bool CanNotAction => !CanButtonAction();

    protected virtual InitMenuData HeaderFooterSetting => new()
    {
        m_BackGroundData = InitMenuData.PlainBackground,
        m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.FORMATION,
        m_DisplayOffBackKey = true,
        m_FooterHeaderMoveRoutine = SaveAndLeave,
        m_FooterHeaderEventApproval = CanButtonAction,
        m_Music = BGM_ID,
    };

    /// <summary>That for which the party is chosen; none for all.</summary>
    protected virtual FormationSet.QuestDataSet QuestData => default;

    protected virtual DefineAudio.BGM_ID BGM_ID => DefineAudio.BGM_ID.OUT_HOME;

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, HeaderFooterSetting);
        // Added before formationSelectUI.Init, which starts the load that calls this once at its
        // end.
        formationSelectUI.FormationUILoadedCallEvent += () => MenuController.Instance.EndLoading(this);
        formationSelectUI.OutEventApproval = InternalCanButtonAction;
        formationSelectUI.Init(QuestData);
        base.Init();
    }

    public override void BackKey()
    {
        // Locks the buttons before leaving begins; BackCash_Call unlocks them.
        m_isEndMenu = true;
        base.BackKey();
    }

    public override void BackCash_Call()
    {
        m_isEndMenu = false;
        formationSelectUI.UsingFormationSet.TryReDrawPlayerFix();
    }

    /// <summary>
    /// Adds the lock of the parties themselves to that of the screen, so buttons also wait while a
    /// tap on a card is being answered.
    /// </summary>
    protected bool CanButtonAction() => !formationSelectUI.isInputLock && InternalCanButtonAction();

    protected IEnumerator Save()
    {
        // Polled once a frame, so that a coroutine can wait for the task.
        var saving = formationSelectUI.UsingFormationSet.SaveFormationData(force: false);
        while (!saving.IsCompleted)
            yield return null;
    }

    private bool InternalCanButtonAction() => !m_isEndMenu && !MenuController.Instance.HeaderFooterLock;

    private IEnumerator SaveAndLeave()
    {
        // Set before saving starts, so the party cannot be changed while it is being saved.
        m_isEndMenu = true;
        var saving = Save();
        while (saving.MoveNext())
            yield return null;
        m_isEndMenu = false; // where he wanted to go may not open
    }
}
