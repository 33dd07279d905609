/*
 * Gives for an ailment's type number the pictures, effects and sounds that go with it. Of is the
 * way in and returns one of the static records or a copy with other sounds. PlayBadStatuEffect
 * then picks Single or All by the number of targets and plays the Coming part, with PartyEffect in
 * place of Coming for a group, and Land uses the Landing part once the effect strikes. The records
 * are shared between calls, so a variant is made by a with expression and not by changing one.
 */
using static Orvel.Game.DefineAudio;
using static Orvel.InGame.CharacterEffect;
using static Orvel.InGame.EnemyDisturbEffectManager;
using static Orvel.InGame.SkillEffectToPlayerPositionManager;
using static Orvel.Masters.badstatusmaster_type_DEFINE;

namespace Orvel.InGame;

/// <summary>How an ailment is shown: over one member or all, while it comes and when it lands.</summary>
/// <param name="IsAlwaysLanding">It lands on everybody, even when all have resisted.</param>
internal sealed record BadStatusShow(EnemyDisturb All, EnemyDisturb Single, SkillType PartyEffect, CharacterEffect Coming, CharacterEffect Landing,
    string ComingSound, string LandingSound, bool IsAlwaysLanding = false)
{
    /// <summary>
    /// One record for each look, created once. Neighbouring arguments share a type, so the compiler
    /// will not notice a swap: All stands before Single, Coming before Landing, and the coming
    /// sound before the landing one. OfOthers is the general look for the rest; it borrows the
    /// poison sounds and is the only one here that lands even when everybody has resisted.
    /// </summary>
    private static readonly BadStatusShow
        OfPoison = new(EnemyDisturb.Poison_All, EnemyDisturb.Poison_Single, SkillType.poison, PoisonActive, Poison,
            ASSETNAME_SE_BADSTATUS_POISON_EFFECT, ASSETNAME_SE_BADSTATUS_POISON),
        OfSleep = new(EnemyDisturb.Sleep_All, EnemyDisturb.Sleep_Single, SkillType.sleep, SleepActive, Sleep,
            ASSETNAME_SE_BADSTATUS_SLEEP_EFFECT, ASSETNAME_SE_BADSTATUS_SLEEP),
        OfSeal = new(EnemyDisturb.SkillBan_All, EnemyDisturb.SkillBan_Single, SkillType.ban_all, SkillBanActive, SkillBan,
            ASSETNAME_SE_BADSTATUS_SEAL_EFFECT, ASSETNAME_SE_BADSTATUS_SEAL),
        OfCurse = new(EnemyDisturb.Cursed_All, EnemyDisturb.Cursed_Single, SkillType.cursed, CursedActive, Cursed,
            ASSETNAME_SE_BADSTATUS_CURSE_EFFECT, ASSETNAME_SE_BADSTATUS_CURSE),
        OfParalysis = new(EnemyDisturb.Paralyzed_All, EnemyDisturb.Paralyzed_Single, SkillType.paralyzed, ParalyzedActive, Paralyzed,
            ASSETNAME_SE_BADSTATUS_PARALYSIS_EFFECT, ASSETNAME_SE_BADSTATUS_PARALYSIS),
        OfFear = new(EnemyDisturb.Frightened_All, EnemyDisturb.Frightened_Single, SkillType.frightened, FrightenedActive, Frightened,
            ASSETNAME_SE_BADSTATUS_FEAR_EFFECT, ASSETNAME_SE_BADSTATUS_FEAR),
        OfVoid = new(EnemyDisturb.Nihility_All, EnemyDisturb.Nihility_Single, SkillType.nihility, NihilityActive, Nihility,
            ASSETNAME_SE_BADSTATUS_NOTHINGNESS_EFFECT, ASSETNAME_SE_BADSTATUS_NOTHINGNESS),
        OfConfusion = new(EnemyDisturb.Confused_All, EnemyDisturb.Confused_Single, SkillType.confused, ConfusedActive, Confused,
            ASSETNAME_SE_BADSTATUS_CONFUSION_EFFECT, ASSETNAME_SE_BADSTATUS_CONFUSION),
        OfWeakness = new(EnemyDisturb.Feeble_All, EnemyDisturb.Feeble_Single, SkillType.feeble, FeebleActive, Feeble,
            ASSETNAME_SE_BADSTATUS_WEEKNESS_EFFECT, ASSETNAME_SE_BADSTATUS_WEEKNESS),
        OfBleeding = new(EnemyDisturb.Bleeding_All, EnemyDisturb.Bleeding_Single, SkillType.bleeding, BleedingActive, Bleeding,
            ASSETNAME_SE_BADSTATUS_BLEEDING_EFFECT, ASSETNAME_SE_BADSTATUS_BLEEDING),
        OfElectric = new(EnemyDisturb.Electric_All, EnemyDisturb.Electric_Single, SkillType.electric, ElectricActive, Electric,
            ASSETNAME_SE_BADSTATUS_ELECTRIC_EFFECT, ASSETNAME_SE_BADSTATUS_ELECTRIC),
        OfOthers = new(EnemyDisturb.Debuff_All, EnemyDisturb.Debuff_Single, SkillType.debuff_all, DebuffActive, Debuff,
            ASSETNAME_SE_BADSTATUS_POISON_EFFECT, ASSETNAME_SE_BADSTATUS_POISON, IsAlwaysLanding: true);

    /// <summary>
    /// Old and new numbers of an ailment lead to the same record: OLD_CURSE and CURSE both give
    /// OfCurse. STUN, SILENCE and OBLIVION copy OfOthers and replace only the two sounds, so they
    /// keep the Debuff pictures and IsAlwaysLanding. A stun that all resist therefore still plays
    /// its landing sound. A type without a case of its own gets OfOthers, so an unknown number does
    /// not throw.
    /// </summary>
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
        STUN => OfOthers with { ComingSound = ASSETNAME_SE_BADSTATUS_STUN_EFFECT, LandingSound = ASSETNAME_SE_BADSTATUS_STUN },
        SILENCE or OBLIVION => OfOthers with { ComingSound = ASSETNAME_SE_BADSTATUS_SILENCE_EFFECT, LandingSound = ASSETNAME_SE_BADSTATUS_SILENCE },
        _ => OfOthers,
    };
}
