namespace Orvel.OutGame;

public sealed partial class FormationSet
{
    /// <summary>What the chosen quest makes of the characters; nothing without a quest.</summary>
    public readonly record struct QuestDataSet(EventBonus bonus, EnemyWeakness weakness)
    {
        public static QuestDataSet Of(QuestModel quest) => new(new EventBonus(quest.master.quest_area_id), quest.enemyWeakness);
    }
}
