namespace Orvel.InGame;

public abstract partial class OrvelBattleMain
{
    /// <summary>By what the party has dealt damage.</summary>
    public enum HistoryAttackDamageType
    {
        Line = 0,
        Skill = 1,
        Ability = 2,
    }
}
