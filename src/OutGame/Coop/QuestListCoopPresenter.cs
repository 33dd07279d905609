/*
 * Lets the player choose between fighting alone with searched companions, opening a room, or
 * entering a friend's room by its code. ShowWays switches between these ways, the quest list and
 * the notice that the event has ended. The way chosen is kept in _isSolo, and Brief reads it
 * later, when a quest has been picked, to open either the briefing with a search behind it or a
 * new waiting room. The counters are filled by ShowRemarks and filled again whenever something may
 * have changed them.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The quests that are fought together, behind the ways to find others for them.</summary>
[Screen(DefineOutGameUI.FIGHT_TOGETHER_TOPMENU, IsCurtained = true)]
public sealed class QuestListCoopPresenter : QuestList_Base
{
    private const float RemarksHeight = 236, BoxHeight = 118;

    private readonly QuestArea_ScrollItem_Event_Remain _eventRemain = null!;
    private readonly Label coopBonusText = null!;
    private readonly SceneObject _entry = null!, dailyBonusObj = null!, periodEndTextObj = null!;
    private readonly TextField roomIDInputField = null!;
    private readonly Button entryWaitingRoomButton = null!;
    private readonly CountBadge _missionBadge = null!;
    private readonly EventBoxCounter _box = null!;

    /// <summary>
    /// Where the entry stood at the first Init. ShowRemarks reckons from this value and not from
    /// the current position, so that repeated calls do not push the entry further each time.
    /// </summary>
    private float? _entryHeight;
    private bool _isSolo;

    /// <summary>Shows the quests at once, for whoever looks for companions alone.</summary>
    public void SetSoloQuest() => _isSolo = true;

    public void OnSolo() => ChooseWay(isSolo: true);

    public void OnCreate() => ChooseWay(isSolo: false);

    public void OnEnter()
    {
        var code = roomIDInputField.Text.ToUpperInvariant();
        if (CanNotAction)
            return;
        // Just the length is checked here; whether such a room exists shows itself when joining.
        // The quest is passed as 0 because the waiting room reads it from the room's properties
        // once it is inside.
        if (code.Length != WaitingRoomMenuPresenter.CodeLength)
            Manager_MenuAndDialog.Instance.DummyDialog("ルームに入る", "ルームIDは、5文字の英数字です。");
        else
            Manager_MenuAndDialog.Instance.CreateMenu<WaitingRoomMenuPresenter>(x => x.SetData(0, code));
    }

    public void OnMissions()
    {
        if (!CanNotAction)
            ShowMissions().Forget(this);
    }

    public void OnHelp()
    {
        if (!CanNotAction)
            FeatureExplanations.Show<QuestListCoopPresenter>();
    }

    /// <summary>From the quests back to the ways, and from there to the areas.</summary>
    public override void BackKey()
    {
        if (_entry.IsOn || Area.model.IsEnded)
            base.BackKey();
        else
            ShowWays(true);
    }

    /// <summary>The list has to be there while it is filled.</summary>
    public override void LoadEnd_After_Action()
    {
        // SetSoloQuest has to be called before this, since _isSolo decides here whether the ways
        // or the quests come first.
        ShowWays(!_isSolo);
        base.LoadEnd_After_Action();
    }

    public override void BackCash_Call()
    {
        base.BackCash_Call();
        ShowCounters();
    }

    public override void Init()
    {
        _entryHeight ??= _entry.Position.Y;
        base.Init();
        entryWaitingRoomButton.IsInteractable = roomIDInputField.Text.Length > 0; // that of a room that was left, too
        roomIDInputField.Changed.Add(x => entryWaitingRoomButton.IsInteractable = x.Length > 0);
        roomIDInputField.EditEnded.Add(x => roomIDInputField.Text = x.ToUpperInvariant());
    }

    protected override void ShowRemarks()
    {
        _eventRemain.SetRemain(Area);
        ShowCounters();
        // ShowCounters has to come before this, as it hands the box its data and the box's
        // visibility is read here. With the box on, 236 + 118 = 354 is kept free and the entry's Y
        // is 118 less than at first.
        _board.MakeRoom(RemarksHeight + (_box.Object.IsOn ? BoxHeight : 0));
        _entry.Position = _entry.Position with { Y = _entryHeight!.Value - (_box.Object.IsOn ? BoxHeight : 0) };
    }

    protected override void Brief()
    {
        var quest = record.selectQuest!;
        if (!_isSolo)
            Manager_MenuAndDialog.Instance.CreateMenu<WaitingRoomMenuPresenter>(x => x.SetData(quest.ID, ""));
        else
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_Briefing>(x =>
            {
                x.SetData(record);
                // The party number is read when the briefing starts the search, not now, so a
                // party changed in the briefing still counts.
                x.toCoopMachingIEnumerator = () => Search(quest.ID, record.selectFormation!.formationNo);
            });
    }

    private static IEnumerator Search(int quest, int party)
    {
        // Parties count from 1 and the index from 0: party 3 is stored as 2. Being an iterator,
        // the method does nothing until it is first advanced.
        FormationSet.LastSelectSoloIndex = party - 1;
        Manager_MenuAndDialog.Instance.CreateMenu<MatchingCoopMenuPresenter>(x => x.SetData(quest));
        yield break;
    }

    private void ChooseWay(bool isSolo)
    {
        if (CanNotAction)
            return;
        _isSolo = isSolo;
        MenuController.Instance.SpareSecondTap();
        ShowWays(false);
    }

    private void ShowWays(bool on)
    {
        // An ended area shows the notice alone. Otherwise the daily bonus is on, with either the
        // ways or the list beside it.
        var isEnded = Area.model.IsEnded;
        (periodEndTextObj.IsOn, dailyBonusObj.IsOn, _entry.IsOn, _board.List.Object.IsOn) = (isEnded, !isEnded, on && !isEnded, !on && !isEnded);
    }

    private async Task ShowMissions()
    {
        await Manager_MenuAndDialog.Instance.ShowDialog<CoopMissionDialogPresenter>();
        ShowCounters();
    }

    /// <summary>Rewards that wait, tickets for the event's box, and how often the daily reward can still be won today.</summary>
    private void ShowCounters()
    {
        _missionBadge.Show(new MissionLists().Lasting.Count(static x => x.CanReceiveContent));
        _box.SetData(MasterDataStore.Instance.GetEventMaster(Area.EventMasterID));
        var rewards = CoopDailyRewardData.Of(Area.model.ID);
        coopBonusText.Text = $"{rewards.rewardCount}/{rewards.rewardMaxCount}";
    }
}
