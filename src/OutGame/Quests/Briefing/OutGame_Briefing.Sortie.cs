/*
 * Takes the player out of the briefing. SortieQuest checks the equipment, the party and the quest
 * in turn, then stores a coroutine in _event, and IsBusy holds while that is set, so a second tap
 * is turned away. For co-op the coroutine comes from toCoopMachingIEnumerator, otherwise it is
 * _ToInGame. That one saves the parties, brings up the loading screen, prepares the record and
 * only then leaves, by way of an adventure when Story is above 0.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The ways on from the briefing: into the battle, or back to the list.</summary>
public sealed partial class OutGame_Briefing
{
    /// <summary>Where a co-op quest leads instead of into the battle.</summary>
    public Func<IEnumerator>? toCoopMachingIEnumerator { get; set; }

    /// <summary>What is told before the battle, once; 0 for nothing.</summary>
    private int Story => Quest.model.IsCleared ? 0 : Quest.model.master.pre_scenario_adv_id;

    public void SortieQuest()
    {
        if (IsBusy)
        {
            Log.Warning("[Quest] The briefing is busy.");
            return;
        }
        // The order decides which message is seen, as only the first hit is told: too much
        // equipment hides an empty party. A party is empty when every ID in it is 0.
        if (DefinePlayerInfo.CheckOverEquipCount())
            QuestList_Base.TellOfTooMuchEquipment();
        else if (_parties.currentData.user_characterIDs.All(static id => id == 0))
            QuestList_Base.TellOfEmptyParty();
        else if (Area.CategoryId == QuestCategory_DEF.COOP)
            GoToMatching();
        else
            TryToGo();
    }

    private void GoToMatching()
    {
        // Without a matching routine the tap ends here, before anything is selected or saved.
        if (toCoopMachingIEnumerator == null)
            return;
        _record.SelectFormation(_parties.currentData);
        _parties.UsingFormationSet.SaveFormationData(force: false).Forget(this);
        _event = toCoopMachingIEnumerator();
    }

    private void TryToGo()
    {
        Quest.UpdateNowStamina(OutGameUserData.Instance.PlayerStamina); // some time has passed since the quest was chosen
        var refusal = QuestList_Base.CheckStart(Area.model, Quest);
        if (refusal == QuestRefusal.None)
            _event = _ToInGame();
        else
            QuestList_Base.Explain(refusal, Quest, _cost.UpDateCost);
    }

    private IEnumerator _ToInGame()
    {
        // Started before the saving, so that the voice runs alongside it. Its end is waited for
        // only further down, and only when a story follows.
        var farewell = SayGoodbye();
        _record.SelectFormation(_parties.currentData);
        var saving = SaveParties();
        while (saving.MoveNext())
            yield return null;

        FadeManager.Instance.StartLoading(FadeManager.LoadingType.LongLoading);
        while (FadeManager.Instance.IsFadeIn_Loading)
            yield return null;
        var preparing = Prepare();
        while (!preparing.IsCompleted)
            yield return null;
        // Result is read only after success, because on a failed task it would throw. A failed
        // task goes to Forget and just ends the loading. One that finished with false is a
        // refusal, so the cost is redrawn and the reason told.
        if (!preparing.IsCompletedSuccessfully || !preparing.Result)
        {
            preparing.Forget(this);
            FadeManager.Instance.EndLoading();
            if (preparing.IsCompletedSuccessfully)
            {
                _cost.UpDateCost();
                QuestList_Base.ExplainRefusal(Area.model, Quest, _cost.UpDateCost);
            }
            yield break;
        }
        // Released only once Prepare has succeeded, since a refusal leads back to this briefing,
        // which still needs its sprites.
        Manager_SpriteAtlas.Instance.AllRelease();
        Manager_LoadSprite.Instance.AllRelease();
        while (Story > 0 && !farewell.IsCompleted)
            yield return null; // It may begin with a word of its own.
        Leave();
    }

    /// <summary>The first of the party speaks while the curtain falls.</summary>
    private Task SayGoodbye() => _parties.UsingFormationSet.CurrentCards.Select(static card => card.DATA).FirstOrDefault(static x => x != null) is { } leader
        ? CharacterVoiceManager.Say(leader.voiceId, DefineAudio.VOICE_ID_QUESTSTART_SOLO)
        : Task.CompletedTask;

    private async Task<bool> Prepare()
    {
        if (!await _record.Prepare())
            return false;
        // The pattern matches only when the parameter holds a log result with a formation.
        // Otherwise no KPI is created, and the preparation still counts as successful.
        if (_record.parameter is { getQuestLogResult.formation: { } party, logID: var log })
            _ = new KpiSoloQuestTotalPower(log, FormationSet.FormationSlotData.GetFormationTotalPower(party), Quest.ID);
        return true;
    }

    private void Leave()
    {
        // Story is 0 for a cleared quest or one without a scenario, and the battle opens directly.
        // Otherwise ToAdventure must get the record and the scenario before its coroutine starts,
        // as the battle comes after it.
        if (Story < 1)
        {
            _record.GoInGame(DefineScene.CONST_INGAME_MAIN);
            return;
        }
        ToAdventure.SetToInGame(_record, Story);
        Start(ToAdventure.GoToAdventure(AdvStoryMainGame.DestinationAfterAdventure.ToInGame));
    }

    private IEnumerator BackKeyProcess()
    {
        var saving = SaveParties();
        while (saving.MoveNext())
            yield return null;
        QuestList_Base.Open(_record);
    }

    private IEnumerator SaveParties()
    {
        // Turns the task into a coroutine by asking once a frame. IsCompleted holds for a failed
        // task too, so the wait ends in any case.
        var saving = _parties.UsingFormationSet.SaveFormationData(force: false);
        while (!saving.IsCompleted)
            yield return null;
    }
}
