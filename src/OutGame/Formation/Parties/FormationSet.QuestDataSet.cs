namespace Orvel.OutGame;

public sealed partial class FormationSet
{
    /// <summary>What the chosen quest makes of the characters; nothing without a quest.</summary>
    public readonly record struct QuestDataSet(EventBonus bonus, EnemyWeakness weakness);
}
