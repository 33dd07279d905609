/*
 * Shows what the next grade of a piece brings and costs, and buys it as often as the player asks.
 * SetData fills the rows from the piece; RankUp sends the request, reads the piece anew, plays the
 * effects, and then calls SetData again or hides the dialog at the highest grade. The effects come
 * before that second SetData because they flash the pair of values just bought and reveal new
 * abilities one by one. HasRankedUp tells the opener whether its list is out of date.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using static Orvel.OutGame.ItemIcon;

namespace Orvel.OutGame;

/// <summary>Raises a piece of equipment by a grade, and stays for the next one.</summary>
[Screen(DefineOutGameUI.DIALOG_EQUIPMENT_RANK_UP_CONFIRM)]
public sealed class Dialog_EquipmentRankUpConfirm : Dialogbase, ICountApprover
{
    private const string Highest = "MAX";

    private readonly List<EffectUnlockListItem> itemEffects = [];
    /// <summary>
    /// Row 0 takes the upgrade item and row 1 the coins; ShowCosts relies on this order and on both
    /// being there.
    /// </summary>
    private readonly List<EquipmentRankUpRequiredMaterialList_ScrollItem> materialScrollItems = [];

    private ItemIcon targetItemIcon = null!;
    private Image categryIcon = null!;
    private Label equipNameText = null!;
    private Status_AddCR<GrowthRow> m_equipRankUpPairs = new();
    private ClipPlayer rankUpIconAnimation = null!;
    private Button decideButton = null!;

    private ItemIconData _piece = null!;

    public int RunCount { get; set; }

    /// <summary>Whether the piece has risen while the dialog was open.</summary>
    public bool HasRankedUp { get; private set; }

    public void SetData(ItemIconData piece)
    {
        _piece = piece;
        targetItemIcon.SetData(piece);
        equipNameText.Text = piece.itemName ?? "";
        ShowCategory(categryIcon, piece).Forget(this);
        // The later values belong to a piece calculated one grade higher, so this dialog expects a
        // piece that can still rise.
        ShowStatus(piece, EquipDataCalculator.Calculate_Param(piece.masterID, piece.itemlevel + 1));
        foreach (var (slot, row) in itemEffects.Index())
            row.SetData(piece, slot);
        ShowCosts();
    }

    public override void BackKey()
    {
        if (this.IsApproval())
            Hide();
    }

    public void OnClickExect() => this.RunAlone(RankUp, touchable: false);

    /// <summary>Shows what kind of equipment a piece is.</summary>
    public static Task ShowCategory(Image icon, ItemIconData piece) => icon.ShowSprite(
        DefinePaths.EQUIP_CATEGORY_ICON_SPRITEATLASPATH, DefinePaths.EQUIP_CATEGORY_ICON_SpriteName((int)piece.equipCategory, piece.equipType, isRed: true));

    private void ShowStatus(ItemIconData now, ItemIconData next)
    {
        var color = (next.IsLevelMax ? DefineFontColor.ORVEL_RED : DefineFontColor.ORVEL_YELLOW).Color;
        m_equipRankUpPairs.CR.Show($"{now.itemlevel}", next.IsLevelMax ? Highest : $"{next.itemlevel}", color);
        Show(m_equipRankUpPairs.HP, now.hp, next.hp);
        Show(m_equipRankUpPairs.ATK, now.atk, next.atk);
        Show(m_equipRankUpPairs.TA, now.ta, next.ta);

        // A value that the grade leaves alone gets null in place of a second number; 1200 rising
        // to 1350 gives "+1,200" and "+1,350".
        void Show(GrowthRow row, int value, int later) => row.Show($"+{value:N0}", value == later ? null : $"+{later:N0}", color);
    }

    /// <summary>The coins stand there even where a grade costs none.</summary>
    private void ShowCosts()
    {
        // The cost arrays count from 0 and grades from 1: a piece of grade 3 reads index 2, the
        // price of going to grade 4.
        var (masters, step) = (MasterDataStore.Instance, _piece.itemlevel - 1);
        var costs = masters.GetEquipmentGradeUpData(masters.GetEquipmentData(_piece.masterID)!.equipment_grade_id)!;
        BuildUpMaterial material = new(costs.upgrade_item_id[step], costs.required_number[step]), coins = new(DefineMasterID.ITEM_COIN, costs.upgrade_exp[step]);
        // A grade that needs no item hides this row, but the button below still asks both costs.
        materialScrollItems[0].Object.IsOn = material.count > 0;
        materialScrollItems[0].SetData(material, Tell);
        materialScrollItems[1].SetData(coins, Tell);
        decideButton.IsInteractable = material.IsOwned && coins.IsOwned;

        static void Tell(BuildUpMaterial x) => ItemDetail.Open(DefineEtc.ITEM_CATEGORY.ITEM, x.itemID);
    }

    private async Task RankUp()
    {
        var before = _piece;
        var answer = await Endpoints.PowerUpEquipmentApi.SendAsync(new PowerUpEquipmentRequest(before.userItemID), null, ApiRequestHandling.ASKED);
        // Read even after an error, so that the dialog goes on with the data the client holds now;
        // the old piece stays in a local for its grade.
        _piece = EquipDataCalculator.GetCurrentEquipIconDataAll()[before.userItemID];
        if (!answer.IsError)
        {
            // Must be read before the flag is set, or the wearer would never speak.
            var isFirst = !HasRankedUp;
            HasRankedUp = true;
            await PlayRankUpEffects(before.itemlevel);
            if (isFirst)
                LetWearerRejoice();
        }
        if (_piece.IsLevelMax)
            Hide();
        else
            SetData(_piece);
    }

    /// <summary>Many grades in a row would be many words.</summary>
    private void LetWearerRejoice()
    {
        // When the lookup finds no wearer among the owned characters, nobody speaks.
        if (CharacterDataCalculator.GetCurrentHaveCharacterData().GetValueOrDefault(PlayerFormation.GetWearerId(_piece.userItemID)) is { } wearer)
            CharacterVoiceManager.Say(wearer.voiceId, DefineAudio.VOICE_ID_EQUIPUP).Forget(this);
    }

    private async Task PlayRankUpEffects(int rankBefore)
    {
        // One skip object serves both the wait for the clip and the pauses between the rows.
        var skip = new TapSkip(EndToken);
        rankUpIconAnimation.Play(rankUpIconAnimation.Clips[0].Name);
        foreach (var line in m_equipRankUpPairs)
            line.Flash();
        targetItemIcon.SetData(_piece, keepDisplaying: true);
        await skip.While(() => rankUpIconAnimation.IsPlaying);
        foreach (var (slot, row) in itemEffects.Index())
        {
            // From grade 2 to 3, only a slot that opens at 3 is filled anew and celebrated; the
            // others cost no pause.
            if (!row.OpensBetween(rankBefore, _piece.itemlevel))
                continue;
            row.SetData(_piece, slot);
            row.Celebrate();
            await skip.Seconds(1.2f);
        }
        rankUpIconAnimation.Finish();
    }
}
