/*
 * Fills a dialog from one equipment record: the name and the three parameters come from the record
 * itself, the profile and category icon from the master, and the wearers' line from
 * EquipmentWearers. ItemDetail opens it with either the data of an icon or default parameters for
 * a master id.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Tells what a piece of equipment brings whoever wears it.</summary>
[Screen(DefineOutGameUI.DIALOG_COMMON_EQUIPMENT_DETAIL)]
public class Dialog_CommonEquipmentDetail : Dialog_OneButton
{
    private readonly List<SkillEffectList> itemEffects = [];

    private ItemIcon itemIcon = null!;
    private Image m_equipCategryIcon = null!;
    private Label itemName = null!;
    private Label itemDescription = null!;
    private Label _wearers = null!;
    private Label _hp = null!;
    private Label _atk = null!;
    private Label _ta = null!;

    public void SetData(ItemIcon.ItemIconData record)
    {
        itemIcon.SetData(record);
        itemName.Text = record.itemName ?? "";
        // Without a master the profile and the category icon keep what they had, while the name,
        // parameters and effects are still filled from the record.
        if (MasterDataStore.Instance.GetEquipmentData(record.masterID) is { } master)
        {
            itemDescription.Text = master.equipment_profile;
            m_equipCategryIcon.ShowSprite(DefinePaths.EQUIP_CATEGORY_ICON_SPRITEATLASPATH,
                DefinePaths.EQUIP_CATEGORY_ICON_SpriteName(master.equipment_category, master.equipment_type, isRed: true)).Forget(this);
        }
        _wearers.Text = EquipmentWearers.Describe(record.masterID);
        (_hp.Text, _atk.Text, _ta.Text) = (DefineTexts.GetParamText(record.hp), DefineTexts.GetParamText(record.atk), DefineTexts.GetParamText(record.ta));
        SkillEffectList.SetDatas(record, itemEffects);
    }
}
