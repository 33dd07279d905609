/*
 * Holds the frame that both pages share: the character, the tabs, the apply button and the course
 * of a request. SetData takes the character from the player's data and opens the limit page if it
 * is at its highest level, else the bottle page. Grow sends the request of the current page, reads
 * the character anew, plays the matching feast and shows everything again. Both pages work on
 * m_characterData, which is replaced after every request and not changed by the preview.
 */
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>Raises the level of a character on its first page, and the highest level on the second.</summary>
[Screen(DefineOutGameUI.DIALOG_CHARACTER_LEVELUP)]
public sealed partial class Dialog_CharacterLevelUp : Dialogbase, ICountApprover
{
    private const int LevelUpVoice = DefineAudio.VOICE_ID_CHARALVUP, ReleaseVoice = DefineAudio.VOICE_ID_AWAKENINGMAX;

    private readonly List<SceneObject> _marks = [];
    private readonly List<SceneObject> _pages = [];

    private CharacterCard characterCard = null!;
    private Label characterNickNameText = null!;
    private Label characterNameText = null!;
    private Label levelCurrentText = null!;
    private Label levelMaxText = null!;
    private Label nextEXPText = null!;
    private SceneObject levelMaxView = null!;
    private UIGauge expGauge = null!;
    private Label textApply = null!;
    private Button buttonApply = null!;

    private CharacterCardData m_characterData = null!;
    private CharacterVoiceManager m_characterVoiceManager = null!;
    private int _page;

    public int RunCount { get; set; }

    /// <summary>Whether the character has grown while the dialog was open.</summary>
    public bool HasGrown { get; private set; }

    private bool IsLimitPage => _page == 1;

    /// <param name="character">May be shown at the level of duels; here the real one counts.</param>
    public void SetData(CharacterCardData character)
    {
        m_characterVoiceManager = new(character.voiceId, [LevelUpVoice, ReleaseVoice]);
        m_characterVoiceManager.VoicePreLoadRun().Forget(this);
        // Only the userID of the given character is used for growth; its values come from the
        // player's own data.
        m_characterData = CharacterDataCalculator.GetCurrentHaveCharacterData()[character.userID];
        ShowPage(m_characterData.IsLevelMax ? 1 : 0);
    }

    /// <param name="page">From 0.</param>
    public void SwitchTab(int page)
    {
        // Tabs do nothing while a request or feast runs, since Grow reads the page again after
        // each wait.
        if (this.IsApproval() && page != _page)
            ShowPage(page);
    }

    public void OnClickApply() => this.RunAlone(Grow, touchable: false);

    public override void BackKey()
    {
        if (this.IsApproval())
            Hide();
    }

    protected override void OnDestroyed()
    {
        // Done before the base cleans up; the voices were requested in SetData and belong to this
        // dialog.
        CharacterVoiceManager.TryDisposedBeforePlayingVoice(m_characterVoiceManager);
        base.OnDestroyed();
    }

    private void ShowPage(int page)
    {
        // Set first, because IsLimitPage, and with it the button's text and state, depends on it.
        _page = page;
        // Marks and pages are paired by place, so each page needs a mark at the same index.
        for (var i = 0; i < _pages.Count; i++)
            _pages[i].IsOn = _marks[i].IsOn = i == page;
        textApply.Text = IsLimitPage ? "上限開放" : "OK";
        ShowCharacter();
    }

    /// <summary>Shows the character as it is now, and what could come next.</summary>
    private void ShowCharacter()
    {
        var character = m_characterData;
        characterCard.SetData(character);
        (characterNameText.Text, characterNickNameText.Text) = (character.characterName.AsPlain(), character.NickName);
        ShowProgress(character);
        ShowMaterials();
        ShowLimit();
        // ShowMaterials has already judged the button, but before ShowLimit renewed the costs; the
        // limit page needs this second look.
        ShowApplicable();
    }

    private void ShowProgress(CharacterCardData character)
    {
        (levelCurrentText.Text, levelMaxText.Text) = ($"{character.level}", $"/{character.MaxLevel}");
        (levelMaxView.IsOn, nextEXPText.Object.IsOn) = (character.IsLevelMax, !character.IsLevelMax);
        nextEXPText.Text = $"{character.NeedNextLevelExp:N0}";
        expGauge.SetMAX(1);
        expGauge.SetValue(character.NextLevelExpLerp);
    }

    /// <summary>
    /// The limit page needs a step with all its costs owned; the bottle page needs at least one
    /// chosen bottle.
    /// </summary>
    private void ShowApplicable() => buttonApply.IsInteractable = IsLimitPage ? CanRelease : _materials.SumUsedExp > 0;

    private async Task Grow()
    {
        // Kept for its userID and as the starting point of the level feast.
        var before = m_characterData;
        var hasGrown = await (IsLimitPage ? RequestRelease() : RequestLevelUp());
        // Read after failure too, so that the dialog shows the stored state and not the one from
        // before the request.
        m_characterData = CharacterDataCalculator.GetCurrentHaveCharacterData()[before.userID];
        if (!hasGrown)
        {
            ShowCharacter();
            return;
        }
        // Set once the server has accepted, before the feast, and never reset.
        HasGrown = true;
        await (IsLimitPage ? PlayRelease() : PlayLevelUp(before, m_characterData));
        if (m_characterVoiceManager.ContainVoiceCount > 0)
            m_characterVoiceManager.PlayVoiceById(IsLimitPage ? ReleaseVoice : LevelUpVoice);
        // The feast has changed gauges and labels by hand; this puts them in order, clears the
        // choice and looks up the next step. The page stays the same.
        ShowCharacter();
    }
}
