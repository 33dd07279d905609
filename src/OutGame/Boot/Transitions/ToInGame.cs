using System.Collections;
using Orvel.Engine;
using Orvel.OutGame;
using Parameter = Orvel.Game.SettingParameter.FromOutGameParamator;

namespace Orvel.Game;

/// <summary>The ways into a battle, and what the player has chosen for it.</summary>
public sealed class ToInGame
{
    public FormationSet.FormationSetData? selectFormation { get; private set; }

    public QuestAreaData? selectQuestArea { get; private set; }

    public QuestData? selectQuest { get; private set; }

    public void SelectFormation(FormationSet.FormationSetData formation)
    {
        selectFormation = formation;
        Parameter.questSelectFormationNo = formation.formationNo;
        foreach (var (place, id) in formation.user_characterIDs.Index())
            if (PlayerDataStore.DataStore.Charas.TryGetValue(id, out var character))
                Parameter.formationIDs[place] = character.character_master_id;
    }

    public void SelectQuestArea(QuestAreaData area)
    {
        selectQuestArea = area;
        Parameter.totalPointEventID = area.model.CollectsPoints ? area.EventMasterID : null;
    }

    public void SelectQuest(QuestData quest)
    {
        selectQuest = quest;
        Parameter.questSelectQuestID = Parameter.questID = quest.ID;
        Parameter.questSelectQuestDifficulty = (int)quest.Difficulty;
        Parameter.isFirstCleared = false;
        Parameter.conversionItem = [];
    }

    /// <param name="userKey">Whose character supports the party; none without support.</param>
    public static void SelectSupport(string? userKey) => Parameter.questSelectSupportUserKey = userKey;

    public static void SetMultiRoomInfo(bool isPrivate) => Parameter.isPrivateRoom = isPrivate;

    /// <summary>As soon as the scene has been read.</summary>
    public static void GoInGame(string toScene)
    {
        Home_MiniCharaManager.ClearCache();
        Scenes.LoadInBackground(toScene);
    }

    /// <summary>Behind the loading view, which the battle takes away when it is ready.</summary>
    public static IEnumerator GoInGameForceWithFade(string toScene)
    {
        yield return SceneChange.CoverScreen();
        GoInGame(toScene);
    }
}
