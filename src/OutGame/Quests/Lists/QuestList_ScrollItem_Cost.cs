using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What a quest costs: stamina, items, or nothing to be seen.</summary>
public sealed class QuestList_ScrollItem_Cost : Component
{
    private Image icon = null!;
    private Label value = null!;

    private QuestData? _quest;
    private bool _showsHeld;
    private Color? _color;

    /// <param name="loader">Told once when everything is to be seen, or cannot be had.</param>
    /// <param name="showsHeld">Shows what the player has in front of the price.</param>
    public void SetCost(ILoader? loader, QuestData quest, bool showsHeld)
    {
        (_quest, _showsHeld) = (quest, showsHeld);
        UpDateCost();
        ShowIcon(quest.model).AddEndCall(loader?.LoadEndAction).Forget(this);
    }

    /// <summary>The player's stamina or a campaign may have changed.</summary>
    public void UpDateCost()
    {
        if (_quest == null)
            return;
        _color ??= value.Color;
        var type = _quest.model.RequiredCostType;
        Object.IsOn = type is DefineEtc.QUEST_COST_TYPE.NEED_COST or DefineEtc.QUEST_COST_TYPE.NEED_ITEM;
        var held = type == DefineEtc.QUEST_COST_TYPE.NEED_ITEM ? _quest.playerItem?.count ?? 0 : _quest.stamina;
        value.Text = _showsHeld ? $"{held:N0}/{_quest.cost:N0}" : $"{_quest.cost:N0}";
        value.Color = _quest.TryHaveQuestCost() ? _color.Value : RedBeside(_color.Value);
    }

    /// <summary>Where the price is usually white it lies on a dark ground, which swallows the full red.</summary>
    private static Color RedBeside(Color usual) => (usual == Color.White ? DefineFontColor.OLD_ORVEL_OVERFLOW : DefineFontColor.ORVEL_RED).Color;

    private Task ShowIcon(QuestModel quest)
    {
        if (quest.RequiredCostType == DefineEtc.QUEST_COST_TYPE.NEED_COST)
            return icon.ShowSprite(DefineTexture.CA_COMMON, DefineTexture.CS_COMMON_STAMINA);
        return quest.RequiredCostType == DefineEtc.QUEST_COST_TYPE.NEED_ITEM && MasterDataStore.Instance.GetItemData(quest.RequiredCostItemID) is { } item
            ? icon.ShowSprite(DefineTexture.CA_ITEM_ICON, DefineTexture.GetItemIcon_SpriteName(item.image_id))
            : Task.CompletedTask;
    }
}
