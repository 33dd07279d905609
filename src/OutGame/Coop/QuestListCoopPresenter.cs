using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The quests that are fought together, behind the ways to find others for them.</summary>
[Screen(DefineOutGameUI.FIGHT_TOGETHER_TOPMENU, IsCurtained = true)]
public sealed class QuestListCoopPresenter : QuestList_Base
{
    private const float RemarksHeight = 236;

    private readonly QuestArea_ScrollItem_Event_Remain _eventRemain = null!;
    private readonly Label coopBonusText = null!;
    private readonly SceneObject _entry = null!;
    private readonly TextField roomIDInputField = null!;

    private bool _isSolo;

    public void OnSolo() => ChooseWay(isSolo: true);

    public void OnCreate() => ChooseWay(isSolo: false);

    public void OnEnter()
    {
        var code = roomIDInputField.Text.Trim().ToUpperInvariant();
        if (CanNotAction)
            return;
        if (code.Length != WaitingRoomMenuPresenter.CodeLength || !code.All(char.IsAsciiLetterOrDigit))
            Manager_MenuAndDialog.Instance.DummyDialog("ルームに入る", "ルームIDは、5文字の英数字です。");
        else
            Manager_MenuAndDialog.Instance.CreateMenu<WaitingRoomMenuPresenter>(x => x.SetData(0, code));
    }

    public void OnMissions()
    {
        if (!CanNotAction)
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MissionUI>();
    }

    public void OnHelp()
    {
        if (!CanNotAction)
            FeatureExplanations.Show<QuestListCoopPresenter>();
    }

    /// <summary>From the quests back to the ways, and from there to the areas.</summary>
    public override void BackKey()
    {
        if (_entry.IsOn)
            base.BackKey();
        else
            ShowWays(true);
    }

    /// <summary>The list has to be there while it is filled.</summary>
    public override void LoadEnd_After_Action()
    {
        ShowWays(true);
        base.LoadEnd_After_Action();
    }

    public override void BackCash_Call()
    {
        base.BackCash_Call();
        ShowBonus();
    }

    protected override void ShowRemarks()
    {
        _eventRemain.SetRemain(Area);
        _board.MakeRoom(RemarksHeight);
        ShowBonus();
    }

    protected override void TryToBriefing(QuestData quest)
    {
        if (CanNotAction)
            return;
        if (CheckStart(Area.model, quest) is not QuestRefusal.None and var refusal)
        {
            Explain(refusal, quest, ScrollViewReload);
            return;
        }
        record.SelectQuest(quest);
        if (!_isSolo)
            Manager_MenuAndDialog.Instance.CreateMenu<WaitingRoomMenuPresenter>(x => x.SetData(quest.ID, ""));
        else
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_Briefing>(x =>
            {
                x.SetData(record);
                x.toCoopMachingIEnumerator = () => Search(quest.ID);
            });
    }

    private static IEnumerator Search(int quest)
    {
        FormationSet.LastSelectSoloIndex = SettingParameter.FromOutGameParamator.questSelectFormationNo - 1;
        Manager_MenuAndDialog.Instance.CreateMenu<MatchingCoopMenuPresenter>(x => x.SetData(quest));
        yield break;
    }

    private void ChooseWay(bool isSolo)
    {
        if (CanNotAction)
            return;
        _isSolo = isSolo;
        ShowWays(false);
    }

    private void ShowWays(bool on) => _board.List.Object.IsOn = !(_entry.IsOn = on);

    /// <summary>How often the daily reward can still be won today.</summary>
    private void ShowBonus()
    {
        var most = MasterDataStore.Instance.GetCoopBattleDailyReward_FromQuestAreaMasterId(Area.model.ID)?.daily_receive_count ?? 0;
        var received = PlayerDataStore.DataStore.QuestAreaStatus.GetValueOrDefault(Area.model.ID)?.received_daily_reward_count ?? 0;
        coopBonusText.Text = $"{Math.Max(0, most - received)}/{most}";
    }
}
