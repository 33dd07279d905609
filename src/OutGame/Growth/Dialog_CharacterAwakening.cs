/*
 * Shows a character beside what it would be with one more star, and asks the server for that step.
 * SetData fills the whole dialog from one CharacterCardData and is called again after every
 * request, so the view follows the player's stored data. Awaken sends the request, shows the
 * result screen and then either stays open for the next step or closes at the highest rarity.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>Souls give a character another star, step by step.</summary>
[Screen(DefineOutGameUI.DIALOG_CHARACTER_AWAKENING)]
public sealed class Dialog_CharacterAwakening : Dialogbase, ICountApprover
{
    private const int MAX_HAD_VIEW = 999;

    private readonly List<SceneObject> _starsNow = [];
    private readonly List<SceneObject> _starsNext = [];

    private CharacterCard characterIcon = null!;
    private Label characterNickNameText = null!;
    private Label characterNameText = null!;
    private Label levelCurrentText = null!;
    private Label levelMaxText = null!;
    private UIGauge expGauge = null!;
    private Status_Base<GrowthRow> _status = new();
    private ItemIcon needItemIcon = null!;
    private Label soulNumText = null!;
    private Button exectButton = null!;

    private CharacterCardData m_currentData = null!;

    public int RunCount { get; set; }

    /// <summary>Whether the character has awakened while the dialog was open.</summary>
    public bool HasRarityUp { get; private set; }

    public void SetData(CharacterCardData character)
    {
        m_currentData = character;
        characterIcon.SetData(character);
        (characterNameText.Text, characterNickNameText.Text) = (character.characterName.AsPlain(), character.NickName);
        (levelCurrentText.Text, levelMaxText.Text) = ($"{character.level}", $"/{character.MaxLevel}");
        expGauge.SetMAX(1);
        expGauge.SetValue(character.NextLevelExpLerp);
        needItemIcon.SetData(new() { masterID = character.MasterData.awaken_item_id, itemType = ItemIcon.ItemIconData.ItemIconType.CharacterSoul });
        // At the highest rarity there is no next step, so the character is compared with itself
        // and both sides show the same values.
        var next = character.IsRarityMax ? character : CharacterDataCalculator.Calculate_AddAwakeParam(character);
        ShowStatus(character, next);
        ShowSouls(character.possessionSoulNum, character.NeedNextRaritySoul);
        exectButton.IsInteractable = character.CanAwaking;
    }

    public override void BackKey()
    {
        // The back key is ignored while an awakening is still running.
        if (this.IsApproval())
            Hide();
    }

    public void OnClickExect() => this.RunAlone(Awaken);

    private void ShowStatus(CharacterCardData now, CharacterCardData next)
    {
        _status.Show(now.Status, next.Status);
        ShowStars(_starsNow, now.rarity);
        ShowStars(_starsNext, next.rarity);
    }

    private static void ShowStars(List<SceneObject> stars, int rarity)
    {
        // Rarity 3 lights the stars at places 0, 1 and 2 and darkens the rest, so the list must be
        // in the order of display.
        foreach (var (place, star) in stars.Index())
            star.IsOn = place < rarity;
    }

    private void ShowSouls(int held, int need)
    {
        // Held 1,200 of 50 needed reads 999/50. If 1,100 are needed the true 1,200 is shown, since
        // a cut 999 would look like too few.
        var isOverflown = need <= MAX_HAD_VIEW && held > MAX_HAD_VIEW;
        // Overflow is tested first; otherwise red means too few souls and blue means enough.
        var color = isOverflown ? DefineFontColor.ORVEL_OVERFLOW : held < need ? DefineFontColor.ORVEL_RED : DefineFontColor.ORVEL_BLUE;
        soulNumText.Text = $"{DefineTexts.ToRichTextFormat_FontColor($"{(isOverflown ? MAX_HAD_VIEW : held):N0}", color.Color)}/{need:N0}";
    }

    /// <summary>The dialog stays busy until the player has seen the result: souls are never paid twice by a slip.</summary>
    private async Task Awaken()
    {
        // Kept because SetData replaces m_currentData, while the result screen needs the old
        // values.
        var before = m_currentData;
        var response = await Endpoints.PowerUpCharacterApi.SendAsync(new PowerUpCharacterRequest("awaking", before.userID), null, ApiRequestHandling.ASKED);
        // Read only after the answer, and also after an error, so that the dialog shows what the
        // store holds now.
        var after = CharacterDataCalculator.GetCurrentHaveCharacterData()[before.userID];
        if (response.IsError)
        {
            SetData(after);
            return;
        }
        // Set before the result is shown and never taken back, so one success counts even if a
        // later step fails.
        HasRarityUp = true;
        await Manager_MenuAndDialog.Instance.ShowMenu<OutGame_AwakeningCharacterResult>(menu => menu.SetData(before, after));
        SetData(after);
        // Below the highest rarity the dialog stays open for another step; at the highest the
        // player gets a notice and the dialog closes.
        if (!after.IsRarityMax)
            return;
        await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_OneButton>(path: DefineOutGameUI.DIALOG_CHARACTER_AWAKE_LIMITED);
        Hide();
    }
}
