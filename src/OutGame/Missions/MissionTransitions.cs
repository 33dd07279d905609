/*
 * Turns the destination of a mission into the screen to open. Most cases create a menu directly,
 * some with a setting that chooses what it lists. Quest destinations take one of two ways:
 * OpenAreas shows the areas of a category, while OpenList goes straight to the quests of a single
 * area.
 */
using Orvel.Game;
using Orvel.Masters;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

public static class MissionTransitions
{
    /// <summary>Opens the screen where the player can work on missions of a kind.</summary>
    public static void ToTransitionAlongMission(MISSION_GOTO destination)
    {
        var screens = Manager_MenuAndDialog.Instance;
        // A destination without a case opens nothing, and the player stays where he is.
        switch (destination)
        {
            case MISSION_GOTO.QUEST_AREA_STORY:
                OpenAreas(QuestCategory_DEF.STORY);
                break;
            case MISSION_GOTO.QUEST_AREA_EVENT:
                OpenAreas(QuestCategory_DEF.EVENT);
                break;
            case MISSION_GOTO.QUEST_AREA_TRAINING:
                OpenAreas(QuestCategory_DEF.TRAINING);
                break;
            // Both shop destinations lead to the same screen, with nothing to tell it which of
            // them was meant.
            case MISSION_GOTO.SHOP_SHOP or MISSION_GOTO.SHOP_EXCHANGE:
                screens.CreateMenu<OutGame_ShopUI>();
                break;
            case MISSION_GOTO.GACHA:
                screens.CreateMenu<OutGame_GachaTop>();
                break;
            case MISSION_GOTO.FORMATION:
                screens.CreateMenu<OutGame_FormationUI>();
                break;
            case MISSION_GOTO.BUILD_UP:
                screens.CreateMenu<OutGame_BuildUpCharacterSelect>();
                break;
            case MISSION_GOTO.AWAKENING:
                // Building up, awakening and the skill board share one character list. SetData
                // picks the kind of list; the case for building up leaves it as the menu has it.
                screens.CreateMenu<OutGame_BuildUpCharacterSelect>(menu => menu.SetData(CharacterSelectListScrollView.MenuType.Awakening));
                break;
            case MISSION_GOTO.SKILLBOARD_POWERUP:
                screens.CreateMenu<OutGame_BuildUpCharacterSelect>(menu => menu.SetData(CharacterSelectListScrollView.MenuType.SkillBoard));
                break;
            case MISSION_GOTO.EQUIPMENT_POWERUP:
                screens.CreateMenu<OutGame_EquipmentRankUp>();
                break;
            case MISSION_GOTO.MATCH_TOP:
                screens.CreateMenu<OutGame_MatchTop>();
                break;
            case MISSION_GOTO.COOP_TOP:
                // There may be no such area; OpenList accepts null and then does nothing.
                OpenList(QuestOtherData.GetCoopQuestArea());
                break;
            case MISSION_GOTO.DAILY_TOP:
                OpenList(QuestOtherData.GetDailyQuestArea());
                break;
            case MISSION_GOTO.Trial_TOP:
                OutGame_TrialOrvelPresenter.Open();
                break;
        }
    }

    private static void OpenAreas(int category) => Manager_MenuAndDialog.Instance.CreateMenu<OutGame_QuestArea>(areas => areas.SetData(category));

    private static void OpenList(_SD_QuestAreaMaster? area)
    {
        // Two things can be missing: the area itself, or the data made from its ID. In either case
        // no list is opened and the current screen stays.
        if (area != null && OutGame_QuestArea.GetQuestAreaData(area.ID) is { } data)
            QuestList_Base.Open(data);
    }
}
