namespace Orvel.InGame;

/// <summary>What a bomb asks for. The first four count tricks, the next two attacks, the last one damage.</summary>
public enum BombType
{
    FitCount,
    BalanceCount,
    RollingCount,
    TrickCount,
    LineAttackCount,
    SkillAttackCount,
    AttackDamage,
}

/// <summary>Bombs of a kind look alike.</summary>
public enum BombCategory
{
    Trick,
    Attack,
    Damage,
}
