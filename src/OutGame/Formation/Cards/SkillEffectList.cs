/*
 * Fills one row per ability slot of a piece of equipment. SetDatas looks up the master and gives
 * each row its index as the slot; Show compares the piece's level with the slot's opening rank,
 * finds the ability and ends in SetMode, which switches the objects of the row.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A row for an ability that a piece of equipment carries, or will carry at a higher rank.</summary>
public sealed partial class SkillEffectList : Component
{
    private Label m_effectTitle = null!;
    private Label? m_effectDetail;
    private Label m_effectNo = null!;
    private Label m_effectLockLevelText = null!;
    private SceneObject m_haveEffect = null!;
    private SceneObject m_notHaveEffect = null!;
    private SceneObject m_unknownEffect = null!;
    private SceneObject m_LockEffect = null!;

    /// <summary>Shows the abilities of a piece, a row each.</summary>
    public static void SetDatas(ItemIcon.ItemIconData equipment, IReadOnlyList<SkillEffectList> rows)
    {
        // For an unknown piece the rows keep what they showed before.
        if (MasterDataStore.Instance.GetEquipmentData(equipment.masterID) is not { } master)
            return;
        for (var slot = 0; slot < rows.Count; slot++)
            rows[slot].Show(equipment, master, slot);
    }

    public void SetMode(Mode mode)
    {
        m_haveEffect.IsOn = mode is Mode.Have or Mode.HaveLock;
        m_notHaveEffect.IsOn = mode == Mode.NotHave;
        m_unknownEffect.IsOn = mode == Mode.UnknownLock;
        m_effectNo.Object.IsOn = mode == Mode.Have;
        m_LockEffect.IsOn = mode is Mode.HaveLock or Mode.UnknownLock;
    }

    private void Show(ItemIcon.ItemIconData equipment, _SD_EquipmentMaster master, int slot)
    {
        m_effectNo.Text = $"{DefineTexts.GetEquipSubSlotName()}{slot + 1}";
        // If the smaller number is 2, rows 0 and 1 go on and row 2 is marked as absent.
        if (slot >= Math.Min(master.subslot_num, DefineEtc.CONST_EQUIP_SUBSLOT_MAX))
        {
            SetMode(Mode.NotHave);
            return;
        }
        var opensAt = master.SubSlotOpenRank(slot);
        var isOpen = equipment.itemlevel >= opensAt;
        // Cleared when open, as the row may have shown a closed slot before.
        m_effectLockLevelText.Text = isOpen ? "" : $"{DefineTexts.GetEquipRankUnit()}{opensAt}で開放";
        // An open slot reads what this piece carries, a closed one what the master promises. A
        // missing or short list gives 0, which counts as no ability.
        var ability = (isOpen ? equipment.itemEffectIDs : master.subslot_ability_id)?.ElementAtOrDefault(slot) ?? 0;
        if (ability == 0 || MasterDataStore.Instance.GetCharaAbilityData(ability) is not { } known)
        {
            SetMode(Mode.UnknownLock);
            return;
        }
        m_effectTitle.Text = known.ability_name;
        m_effectDetail?.Text = known.chara_ability_explan;
        SetMode(isOpen ? Mode.Have : Mode.HaveLock);
    }
}
