/*
 * Fills a dialog from an equipment id, joining the master's texts with the values of a piece built
 * with default parameters, and closes through Choose by button or back key alike.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Tells more about a piece of equipment that was found, as it is at the first rank.</summary>
public sealed class Dialog_InGameEquipmentDetail : InGameDialogBase
{
    private readonly ItemIcon _icon = null!;
    private readonly Image _kind = null!;
    private readonly Label _name = null!, _comment = null!, _wearers = null!, _hp = null!, _attack = null!, _trickAttack = null!;
    private readonly List<SkillEffectList> _effects = [];

    public void SetData(int id)
    {
        // Both lookups must succeed before anything is written; if either finds nothing, the
        // labels and icon stay as they were.
        if (MasterDataStore.Instance.GetEquipmentData(id) is not { } master || EquipDataCalculator.MakeEquipData_DefaultParam(id) is not { } piece)
            return;
        _icon.SetData(piece);
        _kind.Sprite = Resources.Sprites.Find(DefinePaths.EQUIP_CATEGORY_ICON_SpriteName(master.equipment_category, master.equipment_type, isRed: true));
        (_name.Text, _comment.Text) = (master.equipment_name, master.equipment_profile);
        _wearers.Text = EquipmentWearers.Describe(id);
        // The three values come from the built piece and not from the master, so they do not
        // reflect a piece the player owns.
        _hp.Text = DefineTexts.GetParamText(piece.hp);
        _attack.Text = DefineTexts.GetParamText(piece.atk);
        _trickAttack.Text = DefineTexts.GetParamText(piece.ta);
        SkillEffectList.SetDatas(piece, _effects);
    }

    public void OnButtonClose() => Choose();

    public override void BackKey() => OnButtonClose();
}
