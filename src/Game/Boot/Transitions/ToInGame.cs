/*
 * Keeps the player's choices for a battle and leads into its scene. The Select methods copy what
 * matters into the static Parameter, which outlives the change of scene, while the formation, area
 * and quest objects stay on this instance. GoInGame and GoInGameForceWithFade only load the scene
 * they are given, so make the choices first.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Masters;
using Orvel.OutGame;
using Parameter = Orvel.Game.SettingParameter.FromOutGameParamator;

namespace Orvel.Game;

/// <summary>The ways into a battle, and what the player has chosen for it.</summary>
public sealed class ToInGame
{
    public FormationSet.FormationSetData? selectFormation { get; private set; }

    public _SD_QuestAreaMaster? selectQuestArea { get; private set; }

    public _SD_QuestMaster? selectQuest { get; private set; }

    public void SelectFormation(FormationSet.FormationSetData formation)
    {
        selectFormation = formation;
        Parameter.questSelectFormationNo = formation.formationNo;
        // Turns the player's own character ids into master ids, place by place. A place whose id
        // is not among the player's characters is skipped and keeps its entry.
        foreach (var (place, id) in formation.user_characterIDs.Index())
            if (PlayerDataStore.DataStore.Charas.TryGetValue(id, out var character))
                Parameter.formationIDs[place] = character.character_master_id;
    }

    public void SelectQuestArea(_SD_QuestAreaMaster area)
    {
        selectQuestArea = area;
        // Writing null matters: it clears the event of an area chosen earlier.
        Parameter.totalPointEventID = CollectsPoints(area) ? area.event_id : null;
    }

    public void SelectQuest(_SD_QuestMaster quest)
    {
        selectQuest = quest;
        Parameter.questSelectQuestID = Parameter.questID = quest.ID;
        Parameter.questSelectQuestDifficulty = quest.quest_difficulty;
        // Clears what an earlier battle may have left, so its results do not count for this quest.
        Parameter.isFirstCleared = false;
        Parameter.conversionItem = [];
    }

    /// <param name="userKey">Whose character supports the party; none without support.</param>
    public static void SelectSupport(string? userKey) => Parameter.questSelectSupportUserKey = userKey;

    public static void SetMultiRoomInfo(bool isPrivate) => Parameter.isPrivateRoom = isPrivate;

    /// <summary>At once.</summary>
    public static void GoInGame(string toScene) => Scenes.Load(toScene);

    /// <summary>Behind the loading view, which the battle takes away when it is ready.</summary>
    public static IEnumerator GoInGameForceWithFade(string toScene)
    {
        // The cover must be complete before the load, or the change of scene would be visible.
        yield return SceneChange.CoverScreen();
        Scenes.Load(toScene);
    }

    /// <summary>
    /// The category is tested first, so other areas need no event lookup. An unknown event yields
    /// null, which matches no type and gives false.
    /// </summary>
    private static bool CollectsPoints(_SD_QuestAreaMaster area) =>
        area.quest_category_id is QuestCategory_DEF.EVENT or QuestCategory_DEF.COOP
        && (DefineEtc.QUEST_EVENTTYPE?)MasterDataStore.Instance.GetEventMaster(area.event_id)?.event_type
            is DefineEtc.QUEST_EVENTTYPE.TOTAL_POINT or DefineEtc.QUEST_EVENTTYPE.TOTAL_POINT_INFO_ONLY
            or DefineEtc.QUEST_EVENTTYPE.TOTAL_POINT_NO_EXCHANGE or DefineEtc.QUEST_EVENTTYPE.TOTAL_POINT_NO_MISSION;
}
