using static Orvel.InGame.CharacterEffect;
using static Orvel.InGame.EnemyDisturbEffectManager;
using static Orvel.InGame.SkillEffectToPlayerPositionManager;
using static Orvel.Masters.badstatusmaster_type_DEFINE;

namespace Orvel.InGame;

/// <summary>How an ailment is shown: over one member or all, while it comes and when it lands.</summary>
/// <param name="IsAlwaysLanding">It lands on everybody, even when all have resisted.</param>
internal sealed record BadStatusShow(EnemyDisturb All, EnemyDisturb Single, SkillType PartyEffect, CharacterEffect Coming, CharacterEffect Landing, string Sound, bool IsAlwaysLanding = false)
{
    private static readonly BadStatusShow
        OfPoison = new(EnemyDisturb.Poison_All, EnemyDisturb.Poison_Single, SkillType.poison, PoisonActive, Poison, "poison"),
        OfSleep = new(EnemyDisturb.Sleep_All, EnemyDisturb.Sleep_Single, SkillType.sleep, SleepActive, Sleep, "sleep"),
        OfSeal = new(EnemyDisturb.SkillBan_All, EnemyDisturb.SkillBan_Single, SkillType.ban_all, SkillBanActive, SkillBan, "restrict"),
        OfCurse = new(EnemyDisturb.Cursed_All, EnemyDisturb.Cursed_Single, SkillType.cursed, CursedActive, Cursed, "curse"),
        OfParalysis = new(EnemyDisturb.Paralyzed_All, EnemyDisturb.Paralyzed_Single, SkillType.paralyzed, ParalyzedActive, Paralyzed, "paralysis"),
        OfFear = new(EnemyDisturb.Frightened_All, EnemyDisturb.Frightened_Single, SkillType.frightened, FrightenedActive, Frightened, "fear"),
        OfVoid = new(EnemyDisturb.Nihility_All, EnemyDisturb.Nihility_Single, SkillType.nihility, NihilityActive, Nihility, "nothingness"),
        OfConfusion = new(EnemyDisturb.Confused_All, EnemyDisturb.Confused_Single, SkillType.confused, ConfusedActive, Confused, "confusion"),
        OfWeakness = new(EnemyDisturb.Feeble_All, EnemyDisturb.Feeble_Single, SkillType.feeble, FeebleActive, Feeble, "weakness"),
        OfBleeding = new(EnemyDisturb.Bleeding_All, EnemyDisturb.Bleeding_Single, SkillType.bleeding, BleedingActive, Bleeding, "weakness"),
        OfElectric = new(EnemyDisturb.Electric_All, EnemyDisturb.Electric_Single, SkillType.electric, ElectricActive, Electric, "weakness"),
        OfOthers = new(EnemyDisturb.Debuff_All, EnemyDisturb.Debuff_Single, SkillType.debuff_all, DebuffActive, Debuff, "poison", IsAlwaysLanding: true);

    public static BadStatusShow Of(int type) => type switch
    {
        POISON => OfPoison,
        SLEEP => OfSleep,
        SEAL => OfSeal,
        OLD_CURSE or CURSE => OfCurse,
        PARALYSIS => OfParalysis,
        FEAR => OfFear,
        VOID => OfVoid,
        OLD_CONFUSION or CONFUSION => OfConfusion,
        OLD_WEAKNESS or WEAKNESS => OfWeakness,
        BLEEDING => OfBleeding,
        ELECTRIC => OfElectric,
        STUN => OfOthers with { Sound = "confusion" },
        SILENCE or OBLIVION => OfOthers with { Sound = "restrict" },
        _ => OfOthers,
    };
}
