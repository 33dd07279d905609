using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Parameter = Orvel.OutGame.SettingParameter.FromOutGameParamator;

namespace Orvel.OutGame;

/// <summary>The way into a battle: what the player has chosen, and what the battle is given of it.</summary>
public sealed class ToInGame(Parameter parameter)
{
    public ToInGame() : this(new Parameter())
    {
    }

    public Parameter parameter { get; private set; } = parameter;

    public FormationSet.FormationSetData? selectFormation { get; private set; }

    public QuestAreaData? selectQuestArea { get; private set; }

    public QuestData? selectQuest { get; private set; }

    /// <summary>An area in which no quest has been chosen yet.</summary>
    public static ToInGame To(QuestAreaData area)
    {
        var selection = new ToInGame();
        selection.SelectQuestArea(area);
        return selection;
    }

    /// <summary>A quest with its area; none where either is unknown.</summary>
    public static ToInGame? Of(int questId)
    {
        if (OutGame_QuestArea.GetQuestAreaDataFromQuestID(questId) is not { } area)
            return null;
        var selection = To(area);
        selection.SelectQuest(QuestList_Base.GetQuestData(area, MasterDataStore.Instance.GetQuestData(questId)!, PlayerDataStore.DataStore.CurrentStamina));
        return selection;
    }

    public void SelectFormation(FormationSet.FormationSetData formation)
    {
        selectFormation = formation;
        parameter = parameter with
        {
            questSelectFormationNo = formation.formationNo,
            formationIDs = [.. parameter.formationIDs.Zip(formation.user_characterIDs, static (old, id) => PlayerDataStore.DataStore.Charas.GetValueOrDefault(id)?.character_master_id ?? old)],
        };
    }

    public void SelectQuestArea(QuestAreaData area)
    {
        selectQuestArea = area;
        parameter = parameter with { totalPointEventID = area.model.CollectsPoints ? area.EventMasterID : null };
    }

    public void SelectQuest(QuestData quest)
    {
        selectQuest = quest;
        parameter = parameter with
        {
            questID = quest.ID,
            questSelectQuestID = quest.ID,
            questSelectQuestDifficulty = (int)quest.Difficulty,
            isFirstCleared = false,
            conversionItem = [],
        };
    }

    /// <param name="userKey">Whose character supports the party; none without support.</param>
    public void SelectSupport(string? userKey) => parameter = parameter with { questSelectSupportUserKey = userKey };

    /// <summary>Opens the battle of the chosen quest on the server; false when the server does not let it begin.</summary>
    public async Task<bool> Prepare()
    {
        if (await DefineNetwork.PrepareQuestRequestForSolo(parameter.questSelectQuestID, parameter.questSelectFormationNo) is not { quest_log_id: var id })
            return false;
        parameter = parameter.WithQuest(await DefineNetwork.GetQuestLogRequest(id)) with
        {
            logID = id,
            enableCampaign = MasterDataStore.Instance.GetQuestData(parameter.questSelectQuestID) is { } quest && QuestCampaignModel.FindActive(quest.quest_area_id) != null,
        };
        return true;
    }

    /// <summary>As soon as the scene has been read. From now on home leads back to this quest; a match has none.</summary>
    public void GoInGame(string toScene)
    {
        SettingParameter.HandedOver = parameter;
        if (parameter.questSelectQuestID != 0)
            CommonPlayerPrefs.SetInt(DefinePlayerInfo.PREF_KEY_LAST_QUEST, parameter.questSelectQuestID);
        Home_MiniCharaManager.ClearCache();
        Scenes.LoadInBackground(toScene);
    }

    /// <summary>Behind the loading view, which the battle takes away when it is ready.</summary>
    public IEnumerator GoInGameForceWithFade(string toScene)
    {
        yield return SceneChange.CoverScreen();
        GoInGame(toScene);
    }
}
