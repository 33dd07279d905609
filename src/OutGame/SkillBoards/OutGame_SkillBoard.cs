/*
 * Runs the skill board screen from the first drawing to the opening of pieces. SetData must come
 * before Init, which builds the BoardStatus, wires up the icons and shows the list of gained
 * skills. A tap on a piece or the automatic opening yields a TapResult, a dialog asks about it,
 * and Unlock sends it to the server. After a success the character and the board status are
 * replaced together, and the effects, list and later taps work from the new pair.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>The skill board of a character. A tap on a piece tells what it costs and brings, and opens the whole way to it.</summary>
[Screen(DefineOutGameUI.SKILL_BOARD, IsCurtained = true)]
public sealed class OutGame_SkillBoard : Menubase
{
    private const int
        VoiceOfStrength = DefineAudio.VOICE_ID_SKILLUPNORMAL,
        VoiceOfSkill = DefineAudio.VOICE_ID_SKILLUPSPECIAL,
        VoiceOfEvolution = DefineAudio.VOICE_ID_CHARAEVOLUTION;
    private const float PauseBeforeVoice = 0.4f, PauseBeforeEvolution = 1.2f;

    private ScrollArea _area = null!;
    private SceneObject _sky = null!;
    private SkillBoardManager m_SkillBoardMng = null!;
    private SceneObject footerWindow = null!;
    private SceneObject skillListWindow = null!;
    private SkillScrollListView skillListWindowScrollView = null!;
    private SceneObject skillContentWindow = null!;
    private SkillScrollListItem skillContentListItem = null!;

    private CharacterCardData m_characterData = null!;
    private BoardStatus m_boardData = null!;
    private CharacterVoiceManager m_voiceManager = null!;
    private Action<bool>? m_CallbackOnClosed;
    /// <summary>
    /// Turns true with the first opening that the server accepts and stays so, as the closed
    /// callback reports on the whole visit.
    /// </summary>
    private bool m_hasUnlockedSkillPiece;

    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    /// <param name="closed">Called when the player leaves, with whether he has opened anything.</param>
    public void SetData(CharacterCardData character, Action<bool>? closed = null) =>
        (m_characterData, m_CallbackOnClosed) = (CharacterDataCalculator.GetCurrentHaveCharacterData()[character.userID], closed);

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_DisplayOffBackKey = true,
            m_DisplayOffFooter = true,
            m_DisplayOffHeader = true,
            m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.BUILDUP,
            m_Music = DefineAudio.BGM_ID.OUT_SKILLBOARD,
        });
        m_voiceManager = new CharacterVoiceManager(m_characterData.voiceId, [VoiceOfStrength, VoiceOfSkill, VoiceOfEvolution]);
        m_voiceManager.VoicePreLoadRun().Forget(this);
        // Holds the board as computed from this character, so it has to be built again whenever
        // the character data is replaced.
        m_boardData = new BoardStatus(m_characterData);
        // Must precede SetStatus, which walks the table of icons that SetUp fills.
        m_SkillBoardMng.SetUp(position => OnPiece(position).Forget(this));
        m_SkillBoardMng.SetStatus(m_boardData, m_characterData);
        _area.VerticalPosition = 0;
        ShowSkills();
        MenuController.Instance.EndLoading(this);
    }

    /// <summary>
    /// The callback is dropped once it has run, so a second back key can't report the visit twice.
    /// </summary>
    public override void BackKey()
    {
        base.BackKey();
        m_CallbackOnClosed?.Invoke(m_hasUnlockedSkillPiece);
        m_CallbackOnClosed = null;
    }

    /// <summary>A tap beside the pieces hides what stands below, and shows it again.</summary>
    public void OnGround()
    {
        // Only the full list with its footer is hidden. If a single skill is showing, or the
        // footer is already off, the tap brings the list back.
        if (skillListWindow.IsOn && footerWindow.IsOn)
            footerWindow.IsOn = false;
        else
            ShowSkills();
    }

    /// <summary>The sky follows the board more slowly, so that both end together.</summary>
    public void OnScrolled(Vector2 position)
    {
        var sky = _sky.Rectangle!;
        // The part of the sky that doesn't fit on the screen, which is the whole distance it may
        // travel.
        var hidden = sky.Size.Y - Object.Rectangle!.Size.Y;
        // With a sky 1500 high, a screen of 1000 and a pivot of 0.5, Y goes from 750 at position 0
        // to 250 at position 1. The clamp keeps the sky's edge from showing when the scroll runs
        // past its ends.
        sky.AnchoredPosition = sky.AnchoredPosition with { Y = sky.Pivot.Y * sky.Size.Y - hidden * Math.Clamp(position.Y, 0, 1) };
    }

    public void OnClickList() => Screens.CreateDialog<Dialog_SkillList>(dialog => dialog.SetData(AllSkills));

    public async Task PlayAutoOpenSequence()
    {
        m_SkillBoardMng.HideGrowEffects();
        // No result means that there is nothing to ask about, so a plain notice is shown instead.
        if (m_boardData.TapAutoOpen() is not { } tap)
            Screens.CreateDialog<Dialog_OneButton>(path: DefineOutGameUI.DIALOG_SKILL_NOT_AUTO_UNLOCK);
        else if (await Screens.ShowDialog<Dialog_AskAutoSkillUnlock>(dialog => dialog.SetData(tap, m_boardData, m_characterData)) is { IsAgreed: true })
            await Unlock(tap);
    }

    protected override void OnDestroyed() => CharacterVoiceManager.TryDisposedBeforePlayingVoice(m_voiceManager);

    /// <summary>
    /// Summed afresh from the opened pieces at each read, so it follows m_boardData without a cache
    /// to renew.
    /// </summary>
    private ViewPieceData[] AllSkills => ViewPieceData.GetViewPieces(PieceSkill.CreateSumData(m_boardData.Opened), m_characterData);

    /// <summary>
    /// An open piece only shows its skill. A closed one is asked about, and anything but an agreed
    /// answer leaves the board as it is.
    /// </summary>
    private async Task OnPiece(int position)
    {
        m_SkillBoardMng.HideGrowEffects();
        var tap = m_boardData.Tap(position);
        if (tap.TapPiece.IsOpen)
            ShowSkill(tap.TapPiece.Skill);
        else if (await Screens.ShowDialog<Dialog_SkillUnlock>(dialog => dialog.SetData(tap, m_boardData, m_characterData)) is { IsAgreed: true })
            await Unlock(tap);
    }

    /// <summary>The server says what is open: what it refuses stays closed here too.</summary>
    private async Task Unlock(TapResult tap)
    {
        // Held until the method ends, effects and pause included, so no second opening can be
        // started by touch from a half-updated screen.
        using var guard = new TouchGuardScope(buttonFlag: true);
        var request = new OpenSkillBoardRequest(m_characterData.userID, [.. tap.TapRootPiece.Select(static piece => piece.Position)]);
        // On an error nothing has been changed yet, so leaving here keeps character, board and
        // flag as they were.
        if ((await Endpoints.OpenSkillBoardApi.SendAsync(request, null, ApiRequestHandling.ASKED)).IsError)
            return;
        m_hasUnlockedSkillPiece = true;
        // The evolution screen needs the character from before the opening too, and the field is
        // overwritten next.
        var before = m_characterData;
        m_characterData = CharacterDataCalculator.GetCurrentHaveCharacterData()[m_characterData.userID];
        m_boardData = new BoardStatus(m_characterData);
        // A hidden list can wait, because ShowSkills fills it again whenever it is brought back.
        if (skillListWindow.IsOn)
            skillListWindowScrollView.SetData(AllSkills).Forget(this);
        // The tap's pieces still carry their closed state and serve only for their positions and
        // order; what is drawn comes from the new board.
        await m_SkillBoardMng.PlayUnlockEffect(tap.TapRootPiece, m_boardData, m_characterData, _area.GlideTo);
        await Delay.Seconds(tap.ContainEvaluate ? PauseBeforeEvolution : PauseBeforeVoice, EndToken);
        // Evolution goes first, even if the same opening also brought a skill or ability.
        // Otherwise one voice is played, and a single skill or ability among the pieces is enough
        // for the special one.
        if (tap.ContainEvaluate)
            Screens.CreateMenu<OutGame_EvolutionCharacterResult>(result => result.SetData(before, m_characterData));
        else
            m_voiceManager.PlayVoiceById(tap.ContainSkillOrAbility ? VoiceOfSkill : VoiceOfStrength);
    }

    private void ShowSkills()
    {
        (footerWindow.IsOn, skillListWindow.IsOn, skillContentWindow.IsOn) = (true, true, false);
        skillListWindowScrollView.SetData(AllSkills).Forget(this);
    }

    /// <summary>Of the skill it shows how far it has been raised in all.</summary>
    private void ShowSkill(PieceSkill skill)
    {
        (footerWindow.IsOn, skillListWindow.IsOn, skillContentWindow.IsOn) = (true, false, true);
        // The piece knows only its own step, but ViewPieceData.Of uses the value as an index into
        // the character's skills, so the total of opened raises must take its place.
        if (skill.PowerType == skillboardmaster_powertype_DEF.SKILL_LVUP)
            skill = skill with { PowerValue = m_boardData.OpenedSkillUpCount };
        skillContentListItem.SetData(ViewPieceData.Of(skill, m_characterData));
    }
}
