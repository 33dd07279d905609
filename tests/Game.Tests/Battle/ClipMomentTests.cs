/*
 * Checks the schedules of clip moments against the rules that wait for them. The constructor reads
 * the shipped schedule table into a lookup by clip, which two of the tests use: one compares it
 * with the list of awaited moments and times, the other searches the loaded component types for
 * methods that receive the moments. The third test needs no table; it plays the disturbance
 * effects in a battle and waits for their callbacks.
 */
using System.Globalization;
using Orvel.Engine;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>The battle's rules wait for moments of clips: each comes when they count on it, and somebody hears it.</summary>
public sealed class ClipMomentTests : BattleTest
{
    private const string End = "end";

    /// <summary>Seconds since the start of the clip.</summary>
    private const string Awaited = """
        Skill_ActiveEffect: CanvasUIBack_SkillBGFadeIn 0.05, SkillCutinStart 0.2, end 0.4
        Active_Skill_CharaMotion: SkillUseMotionStart 0, SkillActivation 0.2, end 0.4
        Skill_CutIn: OrvelObject_hiddenStart 0.3, SPAnimationStart 1.1, SkillCutinEnd 1.3, end 1.4
        AllAttack_CutIn: RedBGActive 0.1, OnAnimationEvent_CharaMoveStart 0.4, end 0.7
        MiniChara_move: AttackMotionStart 0.05, DamageActive 0.25, end 0.5
        MiniChara_move_JumpAttack: AttackMotionStart 0.05, DamageActive 0.25, end 0.5
        SP_Attack_Test: AttackMotionStart 0.05, DamageProcess 0.9, end 1.2
        AttackCameraMotion_Start_025: AttackAnimation_UI_OUT 0, Attack_BlackBG_Start 0, end 0.8
        AttackCameraMotion_End_025: FocusEndProcess 0, AttackAnimation_UI_IN 0, Attack_BlackBG_End 0, end 0.3
        SPCameraMotion_0001: FocusEndProcess 0.95, AttackAnimation_UI_IN 1, SPBlackBG_End 1, end 1.2
        TrickPlay_Cutin2D: TrickObjectStart 0.1, end 0.9
        TrickPoint_Add_Number: TransFadeAnimationStart 0, TrickAddEventEnd 0.3, end 0.4
        EnemyDisturb_CommonStart: EnemyDisturb_BlackBGStart 0, Disturb_CommonEffectStart 0.1, DisturbMainStart 0.3, PlayerDamageEffectPlay 0.6, end 0.9
        EnemyDisturb_CommonStart_x2: EnemyDisturb_BlackBGStart 0, Disturb_CommonEffectStart 0.1, DisturbMainStart 0.3, PlayerDamageEffectPlay 0.6, end 1.4
        EnemyDisturb_CommonStart_x3: EnemyDisturb_BlackBGStart 0, Disturb_CommonEffectStart 0.1, DisturbMainStart 0.3, PlayerDamageEffectPlay 0.6, end 2.7
        EnemyDisturb_NormalAttack: EnemyNormalAttackStart 0.1, EnemyNormalAttackEffectStart 0.3, PlayerAllRangeEffectPlay 0.4, PlayerDamageEffectPlay 0.45, end 0.7
        Skill_PlayerRecovery: HPGaugeRecoveryStart 0.4, SPBlackBG_End 0.7, end 0.8
        Skill_PlayerRegeneration_main: HPGaugeRecoveryStart 0.4, end 0.8
        Skill_PlayerSkillRecovery: SkillGaugeRecoveryStart 0.4, SPBlackBG_End 0.7, end 0.8
        Skill_PlayerCdtn_Recovery: CdtnRecoveryIconHide 0.4, SPBlackBG_End 0.7, end 0.8
        Skill_PlayerBuff_Single: BuffIconActive_Player 0.4, SPBlackBG_End 0.7, end 0.8
        Skill_PlayerBuff_All: BuffIconActive_Player 0.4, SPBlackBG_End 0.7, end 0.8
        Skill_PlayerRegeneration: BuffIconActive_Player 0.4, SPBlackBG_End 0.7, end 0.8
        Skill_EnemyDebuff_Single: BuffIconActive_Enemy 0.4, SPBlackBG_End 0.7, end 0.8
        Skill_EnemyDebuff_All: BuffIconActive_Enemy 0.4, SPBlackBG_End 0.7, end 0.8
        Skill_BlockAttributeLock: BlockAttributeLock_AnimationStart 0.4, SPBlackBG_End 0.7, end 0.8
        Skill_BlockChange_common: BlockChange_AnimationStart 0.4, SPBlackBG_End 0.7, end 0.8
        Enemy_RunAway_01: MainCameraCorrectionStart 0.1, end 0.6
        Enemy_RunAway_02: MainCameraCorrectionStart 0.1, end 0.6
        Enemy_RunAway_03: MainCameraCorrectionStart 0.1, end 0.6
        Boss_BreakEffect: MainCameraCorrectionStart 0.1, BossBreak_FlashWhiteBG 0.3, WhiteOut_Start 1.6, ResultFade_Start 2.2, end 2.5
        Boss_BreakEffect_TypeA: MainCameraCorrectionStart 0.1, BossBreak_FlashWhiteBG 0.3, WhiteOut_Start 1.6, ResultFade_Start 2.2, end 2.5
        BossAppear: BossAdvent_BlackBGStart 0, BossAdvent_MotionStart 0.5, BossAdvent_BGCameraStart 0.5, end 2
        UI_EnemyCharge_CountDown: EnemyDisturb_BlackBGStart 0, EnemyDisturb_BlackBGEnd 0.5, end 0.6
        UI_EnemyCharge_Break: EnemyDisturb_BlackBGStart 0, EnemyChargeBreakAnimation 0.2, EnemyDisturb_BlackBGEnd 0.5, end 0.6
        AlertBG: EnemyChargeFinish 0.6, ScreenShake_Active 0.8, end 1.2
        BeginnerSupportCutin: SkeletonMotionStart 0, SePlayStart 0.2, BlockChangeStart 0.8, end 1.2
        UI_Support_Charge_Start: SupportGaugeIncreaseStart 0.05
        Result_QuestClear: CharacterJumpStart 0.6, end 1.5
        UI_footer_In: end 0.25
        UI_NextBlock_In: end 0.25
        DisplayWave: end 1
        UI_Ingame_Lose: end 1.2
        UI_Ingame_GameOver: end 1
        """;

    /// <summary>What battles against and beside other players bring along.</summary>
    private static readonly string[] ComeLater = ["Match", "EnemyTrickPoint", "ThemeBomb"];

    /// <summary>By clip, what the shipped schedules promise.</summary>
    private readonly ILookup<string, Moment> _scheduled;

    /// <summary>
    /// The first line is a header and is skipped. Of the columns, 0 is the clip, 2 the component, 3
    /// the event and 5 the time, so a change in the order of columns must be followed here. The
    /// time is parsed with the invariant culture, because a machine set to decimal commas could
    /// misread 0.4.
    /// </summary>
    public ClipMomentTests() => _scheduled = Resources.Texts.Find(ClipSchedules.File)!.Value.Text
        .Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).Select(static x => x.Trim().Split(','))
        .ToLookup(static x => x[0], static x => new Moment(x[2], x[3], float.Parse(x[5], CultureInfo.InvariantCulture)));

    [Fact]
    public void All_awaited_moments_come_in_time()
    {
        // One line becomes one string for each moment, with the clip in front: the line of
        // BossAppear gives four, the last of them "BossAppear: end 2".
        var wanted = Awaited.Split('\n').Select(static x => x.Split(": "))
            .SelectMany(static x => x[1].Split(", "), static (x, moment) => $"{x[0]}: {moment}");
        // The time is a float printed in its shortest form, so 0.40 in the table would match 0.4
        // in the list, while 0.41 would not.
        var shipped = _scheduled.SelectMany(static x => x, static (x, moment) => FormattableString.Invariant($"{x.Key}: {moment.Event} {moment.Time}"));
        // Only what is awaited and not shipped fails; further moments in the table are allowed.
        Assert.Empty(wanted.Except(shipped));
    }

    [Fact]
    public void Every_disturbance_lets_the_turn_go_on()
    {
        Begin();
        // Each callback takes its own kind off the list, so whatever is left has not reported its
        // end.
        var waiting = Enum.GetValues<EnemyDisturbEffectManager.EnemyDisturb>().ToList();
        // Goes over a copy, because a callback may remove from the list while the loop still runs.
        foreach (var kind in waiting.ToArray())
            Battle.uimanager.EnemyDisturbEffectManager.Play(kind, isOneShot: true, () => waiting.Remove(kind), withSound: false);
        Frames(2 * Clock.FramesPerSecond);
        Assert.Empty(waiting);
    }

    [Fact]
    public void Somebody_hears_every_moment()
    {
        // Only assemblies already loaded are searched. Types are kept by their simple name, so
        // several types of one name share an entry.
        var components = AppDomain.CurrentDomain.GetAssemblies().Where(static x => x.GetName().Name!.StartsWith("Orvel.", StringComparison.Ordinal))
            .SelectMany(static x => x.GetTypes()).Where(typeof(Component).IsAssignableFrom).ToLookup(static x => x.Name);
        // A scheduled moment names its component, so a class of just that name must have the
        // method. An unknown component has an empty entry and is reported as well.
        var rules = _scheduled.SelectMany(static x => x)
            .Where(static x => x.Event != End && !ComeLater.Any(later => x.Component.StartsWith(later, StringComparison.Ordinal) || x.Event.StartsWith(later, StringComparison.Ordinal)))
            .Where(x => !components[x.Component].Any(receiver => Hears(receiver, x.Event)))
            .Select(static x => $"{x.Component}.{x.Event}");
        // Events inside the clip files name only a method, so any component that has it will do.
        // The exceptions above do not apply here.
        var shows = Resources.Texts.Keys.Where(static x => x.EndsWith(".clip", StringComparison.Ordinal))
            .SelectMany(static x => Resources.FindClip(x[..^".clip".Length])!.Events, static (x, happened) => (Clip: x, happened.Method))
            .Where(x => !components.Any(named => named.Any(receiver => Hears(receiver, x.Method))))
            .Select(static x => $"{x.Clip}: {x.Method}");
        Assert.Empty(rules.Concat(shows));
    }

    /// <summary>
    /// A null from the lookup means that the type has no such method. Only the name is asked for,
    /// not the parameters.
    /// </summary>
    private static bool Hears(Type component, string moment) => TypeMembers.Of(component).Method(moment) != null;

    private sealed record Moment(string Component, string Event, float Time);
}
