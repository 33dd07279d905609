namespace Orvel.InGame;

/// <summary>
/// What can light up round a member. "Active" comes while an effect is on its way, the plain one when it lands. The member's
/// prefab has an object of each name; one that it lacks shows nothing.
/// </summary>
public enum CharacterEffect
{
    Trick,
    PoisonDamage,
    BleedingDamage,
    SkillBan, SkillBanActive,
    Buff, BuffActive,
    Debuff, DebuffActive,
    Poison, PoisonActive,
    Sleep, SleepActive,
    Cursed, CursedActive,
    Paralyzed, ParalyzedActive,
    Frightened, FrightenedActive,
    Nihility, NihilityActive,
    Confused, ConfusedActive,
    Feeble, FeebleActive,
    Bleeding, BleedingActive,
    Electric, ElectricActive,
    Recovery,
    SkillRecovery,

    /// <summary>Is free of an ailment.</summary>
    CdtnRecovery,

    /// <summary>Leaves for the opponent's window.</summary>
    Teleportation,

    /// <summary>An ailment did not take hold.</summary>
    Resist,

    /// <summary>A skill is stopped.</summary>
    Inactive,
}
