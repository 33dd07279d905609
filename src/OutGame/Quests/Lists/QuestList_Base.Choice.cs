using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>What taps on the quests lead to.</summary>
public abstract partial class QuestList_Base
{
    /// <summary>The first thing that keeps the player from a quest.</summary>
    public static QuestRefusal CheckStart(QuestAreaModel area, QuestData quest)
    {
        if (!area.IsOpen || !quest.model.IsListed)
            return QuestRefusal.Closed;
        if (area.PlaysLeft == 0 || quest.model.PlaysLeft == 0)
            return IsPlayedOut(area, quest.model) ? QuestRefusal.PlayedOut : QuestRefusal.NoPlaysLeft;
        if (quest.TryHaveQuestCost())
            return QuestRefusal.None;
        return quest.model.RequiredCostType == DefineEtc.QUEST_COST_TYPE.NEED_ITEM ? QuestRefusal.ItemShort : QuestRefusal.StaminaShort;
    }

    /// <summary>Tells the player why he cannot go, and how he can.</summary>
    /// <param name="recovered">Called when he has refilled his stamina.</param>
    public static void Explain(QuestRefusal refusal, QuestData quest, Action? recovered = null)
    {
        switch (refusal)
        {
            case QuestRefusal.Closed:
                Manager_MenuAndDialog.Instance.DummyDialog("クエスト", "このクエストは\nいま、開いていません。");
                break;
            case QuestRefusal.NoPlaysLeft:
                Manager_MenuAndDialog.Instance.DummyDialog("クエスト", "今日は もう挑戦できません。\nまた明日、遊んでください。");
                break;
            case QuestRefusal.PlayedOut:
                Manager_MenuAndDialog.Instance.DummyDialog("クエスト", "このクエストは、\nもう さいごまで遊びました。");
                break;
            case QuestRefusal.FriendGone:
                Manager_MenuAndDialog.Instance.DummyDialog("共闘ルーム", "だれかが ルームを出ました。\nもう一度、出発してください。");
                break;
            case QuestRefusal.ItemShort:
                ShowNotHaveItemDialog(quest);
                break;
            case QuestRefusal.StaminaShort:
                ShowStuminaStaminaRecoveryDialog(recovered);
                break;
        }
    }

    /// <summary>Tells why the server lets nobody begin: it has known what the game learns only now.</summary>
    /// <param name="unseen">What it is where the game still sees nothing in the way.</param>
    /// <inheritdoc cref="Explain"/>
    public static void ExplainRefusal(QuestAreaModel area, QuestData quest, Action? recovered = null, QuestRefusal unseen = QuestRefusal.Closed)
    {
        quest.UpdateNowStamina(OutGameUserData.Instance.PlayerStamina);
        if (DefinePlayerInfo.CheckOverEquipCount())
            TellOfTooMuchEquipment();
        else
            Explain(CheckStart(area, quest) is not QuestRefusal.None and var refusal ? refusal : unseen, quest, recovered);
    }

    /// <inheritdoc cref="ExplainRefusal(QuestAreaModel, QuestData, Action?, QuestRefusal)"/>
    public static void ExplainRefusal(int quest, QuestRefusal unseen = QuestRefusal.Closed)
    {
        if (ToInGame.Of(quest) is { selectQuestArea: { } area, selectQuest: { } chosen })
            ExplainRefusal(area.model, chosen, unseen: unseen);
    }

    public static void TellOfTooMuchEquipment() => Manager_MenuAndDialog.Instance.CreateDialog<Dialog_Quest_OverEquipCount>();

    public static void TellOfEmptyParty() => Manager_MenuAndDialog.Instance.DummyDialog("パーティ", "だれも いません。\n仲間を えらんでください。");

    public static void ShowNotHaveItemDialog(QuestData quest) => Manager_MenuAndDialog.Instance.DummyDialog(
        "アイテム不足", DefineTexts.GetQuestCostMissingText(quest.model.RequiredCostItemID));

    /// <inheritdoc cref="Explain"/>
    public static void ShowStuminaStaminaRecoveryDialog(Action? recovered) =>
        Manager_MenuAndDialog.Instance.CreateDialog<Dialog_RecoveryStamina_Select>(dialog => dialog.SetData(isRecovered =>
        {
            if (isRecovered)
                recovered?.Invoke();
        }));

    /// <summary>Tomorrow brings no new plays.</summary>
    private static bool IsPlayedOut(QuestAreaModel area, QuestModel quest) =>
        (quest.PlaysLeft == 0 && quest.master.quest_number_limit_category == PlayLimit.Limited)
        || (area.PlaysLeft == 0 && area.master.limit_category == PlayLimit.Limited);

    /// <summary>Leads to the quest that the player comes back from.</summary>
    public void ChooseAgain() => TryToBriefing(record.selectQuest!);

    private void TryToBriefing(QuestData quest)
    {
        if (CanNotAction)
            return;
        quest.UpdateNowStamina(Stamina);
        if (CheckStart(Area.model, quest) is not QuestRefusal.None and var refusal)
        {
            Explain(refusal, quest, ScrollViewReload);
            if (refusal == QuestRefusal.Closed)
                ShowQuests().Forget(this);
            return;
        }
        record.SelectQuest(quest);
        Brief();
    }

    /// <summary>The player may go to the quest of the record.</summary>
    protected virtual void Brief() => Manager_MenuAndDialog.Instance.CreateMenu<OutGame_Briefing>(briefing => briefing.SetData(record));
}
