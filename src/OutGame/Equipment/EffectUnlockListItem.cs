/*
 * Shows one ability slot of a piece as absent, open, opening with the next grade, or locked for
 * longer. SetData works out the state and keeps the opening grade in _opensAt. OpensBetween only
 * compares with that field, so SetData must have run for the piece before it is asked.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>An ability that a piece of equipment holds, or will hold at a higher grade.</summary>
public sealed class EffectUnlockListItem : Component
{
    private const string unknownMessage = "？？？？？？？？？";

    private SceneObject rootObject = null!;
    private SceneObject emptyObject = null!;
    private Label leadText = null!;
    private Label effectNameText = null!;
    private SceneObject lockDisplay = null!;
    private SceneObject unlockableDisplay = null!;
    private SceneObject blackOverlay = null!;
    private ClipPlayer _unlocked = null!;
    /// <summary>
    /// An absent slot has 0 here, which keeps OpensBetween false for it at any grade from 0 up.
    /// </summary>
    private int _opensAt;

    /// <param name="slot">From 0.</param>
    public void SetData(ItemIcon.ItemIconData piece, int slot)
    {
        var master = MasterDataStore.Instance.GetEquipmentData(piece.masterID);
        // Missing master data counts as no slots, so the row shows as empty.
        var exists = slot < Math.Min(master?.subslot_num ?? 0, DefineEtc.CONST_EQUIP_SUBSLOT_MAX);
        (rootObject.IsOn, emptyObject.IsOn, _opensAt) = (exists, !exists, exists ? master!.SubSlotOpenRank(slot) : 0);
        if (!exists)
            return;
        // For a slot that opens at grade 3, a piece of grade 2 shows the unlockable mark and one
        // of grade 1 the black overlay; both show the lock.
        var (isOpen, isNext) = (piece.itemlevel >= _opensAt, piece.itemlevel + 1 == _opensAt);
        leadText.Text = isOpen ? $"{DefineTexts.GetEquipSubSlotName()}{slot + 1}" : $"{DefineTexts.GetEquipRankUnit()}{_opensAt}で開放";
        leadText.Color = (isOpen ? DefineFontColor.ORVEL_WHITE : DefineFontColor.ORVEL_YELLOW).Color;
        // An open slot names the ability the piece itself holds, a closed one that of the master
        // data; 0 or an id without a name gives the question marks.
        var ability = (isOpen ? piece.itemEffectIDs : master!.subslot_ability_id)?.ElementAtOrDefault(slot) ?? 0;
        effectNameText.Text = ability == 0 ? unknownMessage : MasterDataStore.Instance.GetCharaAbilityData(ability)?.ability_name ?? unknownMessage;
        (lockDisplay.IsOn, unlockableDisplay.IsOn, blackOverlay.IsOn) = (!isOpen, isNext, !isOpen && !isNext);
    }

    /// <summary>Whether the ability has come with one of these grades.</summary>
    public bool OpensBetween(int before, int after) => before < _opensAt && after >= _opensAt;

    public void Celebrate() => _unlocked.Play(_unlocked.Clips[0].Name);
}
