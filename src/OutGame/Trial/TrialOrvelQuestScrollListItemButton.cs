/*
 * Shows one quest from its record: the enemy with its weak points, the cost, the difficulty and
 * how much is done. A tap for details opens a dialog on the same record.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A quest of a floor: its enemy, its price, and what is still to be won there.</summary>
public sealed class TrialOrvelQuestScrollListItemButton : Row<TrialOrvelQuestData>
{
    private QuestList_ScrollItem_EnemyThumbnail image_Enemy = null!;
    private QuestList_ScrollItem_Cost scrollItem_Cost = null!;
    private SceneObject[] dificaltyImages = [];
    private SceneObject notClearedMask = null!;
    private SceneObject clearedMask = null!;
    private SceneObject missionRemainedMask = null!;

    public void OnDetail() => Manager_MenuAndDialog.Instance.CreateDialog<Dialog_Quest_Detail>(dialog => dialog.SetData(Record.QuestData, null));

    protected override void Show(TrialOrvelQuestData quest)
    {
        var model = quest.QuestData.model;
        image_Enemy.SetEnemyData(null, model.HintEnemyGraphicID, model.WeekAttribute, model.WeekWeapon1, model.WeekWeapon2);
        scrollItem_Cost.SetCost(null, quest.QuestData, showsHeld: false);
        // The clamp keeps one picture lit whatever the difficulty: with three pictures, 5 lights
        // index 2 and -1 lights index 0.
        for (var i = 0; i < dificaltyImages.Length; i++)
            dificaltyImages[i].IsOn = i == Math.Clamp(quest.Difficulty, 0, dificaltyImages.Length - 1);
        // A quest without missions counts as complete here. Exactly one of the three masks is then
        // on, as the last two split the cleared case.
        var isComplete = model.AchievedMissions.All(static isAchieved => isAchieved);
        notClearedMask.IsOn = !quest.IsCleared;
        clearedMask.IsOn = quest.IsCleared && isComplete;
        missionRemainedMask.IsOn = quest.IsCleared && !isComplete;
    }
}
