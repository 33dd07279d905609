/*
 * Names the kinds of show that the manager can play. Play looks up prefab and clip by the member's
 * name, and some warning sounds use its lower-case form, so renaming a member changes what is
 * looked up.
 */
namespace Orvel.InGame;

public sealed partial class EnemyDisturbEffectManager
{
    /// <summary>The kinds; each plays the clip "EnemyDisturb_" and its name, where there is one.</summary>
    public enum EnemyDisturb
    {
        Ban, Blockchange, Blockchange_Attribute_Main, Blockchange_Main, Fire, Fog, Gravity, Laser, Laser_Loop, Lockon, Lockon_02, Mines, Rain, Recovery,
        /// <summary>
        /// The order matters: SoundOf gives the debuff sound to everything from Debuff_All to
        /// Sleep_Single and from Cursed_All to Electric_Single.
        /// </summary>
        Rock, Rock_02, SkillBan_All, SkillBan_Single, Wind, Norotation, Norotation_OpeUI, Debuff_All, Debuff_Single, Poison_All, Poison_Single,
        Sleep_All, Sleep_Single, SpinningSword, FireWallBall, SnowIce, SnowIce_02, EnemyRecovery_All, EnemyRecovery_Single, Buff_ToEnemy_All,
        Buff_ToEnemy_Single, Debuff_ToEnemy_All, Debuff_ToEnemy_Single, Fireball, Comet, Comet_02, Cursed_All, Cursed_Single, Paralyzed_All,
        Paralyzed_Single, Frightened_All, Frightened_Single, Nihility_All, Nihility_Single, Confused_All, Confused_Single, Feeble_All, Feeble_Single,
        Bleeding_All, Bleeding_Single, Electric_All, Electric_Single, Bumper, ThemeBomb, ChargeAttack,
    }
}
