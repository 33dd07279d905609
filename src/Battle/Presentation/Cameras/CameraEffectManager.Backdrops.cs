/*
 * Picks the clip that darkens or clears the field and hands it to EnemyBackBG, which switches its
 * animation on and plays it. Starts play at once, but an end can be held back: a skill's while
 * IsSkillEndDelayed is true, an attack's when CheckEnemyStatus gives Boss. A flag remembers the
 * held end until the delay is lifted or RefleshEffectForResult is called.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The field grows dark behind whoever acts.</summary>
public sealed partial class CameraEffectManager
{
    private const string AttackStart = "AttackAnimation_BlackBG_Start", AttackEnd = "AttackAnimation_BlackBG_End", AttackEndToClear = "AttackAnimation_BlackBG_End_ToClear";
    private const string SkillStart = "SPAttack_BlackBG_Start", SkillEnd = "SPAttack_BlackBG_End", SkillEndToClear = "SPAnimation_BlackBG_End_ToClear";
    private const string SupportEffect = "BlackBG_SupportEffect";

    private readonly SceneObject? _runAwayStream;
    private bool _isSkillEndDelayed, _isSkillEndMissing, _isAttackEndMissing;

    public BlackBG_Manager EnemyBackBG { get; set; } = null!;

    /// <summary>A skill's effects follow its attack: the field stays dark until they are over.</summary>
    internal bool IsSkillEndDelayed
    {
        get => _isSkillEndDelayed;
        set
        {
            _isSkillEndDelayed = value;
            if (value || !_isSkillEndMissing)
                return;
            // Makes up for an end told during the delay: true, then SPBlackBG_End, then false
            // plays the end clip here, once.
            SPBlackBG_EndMain();
        }
    }

    public void ActiveStart_EnemyRunAwayStreamObj()
    {
        if (_runAwayStream == null)
            return;
        // Off and then on, so that a stream already on is switched on anew.
        _runAwayStream.IsOn = false;
        _runAwayStream.IsOn = true;
    }

    public void BlackBG_SupportEffectStart() => EnemyBackBG.Play(SupportEffect);

    public void SPBlackBG_Start() => EnemyBackBG.Play(SkillStart);

    /// <summary>Told by the clips.</summary>
    public void SPBlackBG_End()
    {
        if (_isSkillEndDelayed)
            _isSkillEndMissing = true;
        else
            SPBlackBG_EndMain();
    }

    public void Attack_BlackBG_Start() => EnemyBackBG.Play(AttackStart);

    /// <summary>After the last boss the field stays dark until the result.</summary>
    public void Attack_BlackBG_End()
    {
        var finish = CheckEnemyStatus();
        if (finish == FinishStatus.Boss)
        {
            // Returns before SetFocusEnd as well, so the focus is not ended here either.
            _isAttackEndMissing = true;
            return;
        }
        EnemyBackBG.Play(finish == FinishStatus.None ? AttackEnd : AttackEndToClear);
        SetFocusEnd();
    }

    /// <summary>The result is shown on a bright field.</summary>
    public void RefleshEffectForResult()
    {
        // Goes first: if both ends are waiting, the attack's clip is started last on the same
        // player.
        IsSkillEndDelayed = false;
        if (_isAttackEndMissing)
            EnemyBackBG.Play(AttackEndToClear);
        _isAttackEndMissing = false;
    }

    public void SetActive_Red_BGImage(bool on) => EnemyBackBG.SetActive_Red_BGImage(on);

    public void StartAnimation_Red_BGImage_AllAttackEnd() => EnemyBackBG.StartAnimation_Red_BGImage_AllAttackEnd();

    private void SPBlackBG_EndMain()
    {
        _isSkillEndMissing = false;
        // The status is read when the clip plays, not when the end was told, so a finish during
        // the delay leads to SkillEndToClear.
        EnemyBackBG.Play(CheckEnemyStatus() == FinishStatus.None ? SkillEnd : SkillEndToClear);
    }
}
