using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Whether the quest can be played once more. What is in the way is told.</summary>
internal static class QuestOnceMore
{
    /// <param name="go">It can.</param>
    /// <param name="leave">It cannot, and the player has read why.</param>
    /// <param name="stay">There was too little stamina; by now the player may have more.</param>
    public static void Ask(OrvelBattleMain battle, Action go, Action leave, Action stay)
    {
        var quest = battle.modelData.QuestData!;
        if (DefinePlayerInfo.CheckOverEquipCount())
        {
            Tell(DefinePaths.INGAME_DIALOG_OVER_EQUIP_COUNT, DefineTexts.CheckOverEquipKindText());
            return;
        }
        switch (Check(quest))
        {
            case QuestRefusal.None:
                go();
                break;
            case QuestRefusal.StaminaShort:
                battle.uimanager.OpenDialog_Async<InGameQuestUnderStaminaError>(DefinePaths.INGAME_DIALOG_STAMINA_SHORTED, x => x.SetData(stay), stay);
                break;
            case QuestRefusal.ItemShort:
                Tell(DefinePaths.INGAME_DIALOG_QUEST_COSTMISSING, DefineTexts.GetQuestCostMissingText(quest.cost_item_id));
                break;
            case var refusal:
                Tell(refusal == QuestRefusal.Closed ? DefinePaths.INGAME_DIALOG_EVENT_END : DefinePaths.INGAME_DIALOG_COUNT_OVER);
                break;
        }

        void Tell(string dialog, string? text = null) => battle.uimanager.OpenDialog_Async<Dialog_IngameSingleButton>(dialog, x => x.SetData(leave, text), leave);
    }

    /// <summary>Nothing that the player could pay would let him play it again now.</summary>
    public static bool IsOver(_SD_QuestMaster quest) => Check(quest) is not (QuestRefusal.None or QuestRefusal.StaminaShort or QuestRefusal.ItemShort);

    private static QuestRefusal Check(_SD_QuestMaster quest) =>
        MasterDataStore.Instance.GetQuestAreaData(quest.quest_area_id) is { } area
            ? QuestList_Base.CheckStart(new QuestAreaModel(area), new QuestData(quest))
            : QuestRefusal.Closed;
}
