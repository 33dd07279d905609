using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using static Orvel.InGame.BuffIconViewManager;

namespace Orvel.InGame;

/// <summary>How the member moves, and what is seen round it.</summary>
public sealed partial class PartyMemberCharaManager
{
    internal const string UsualFace = "face_normal";

    private const float ClearFade = 0.2f;

    private readonly SceneObject _effects = null!, _skillDisplay = null!;
    private readonly BuffIconViewManager? _buffIcons;
    private readonly List<bool> _buffIconListOnOff = [];

    internal Skeleton Skeleton => _miniChara.Skeleton;

    /// <summary>Asleep, glad of a skill that is ready, or worried about the party.</summary>
    internal string Face => badStatusEffectManagerObj.CheckTargetBadStatus(badstatusmaster_type_DEFINE.SLEEP) ? "face_sleep"
        : _attributeParts.IsReady && parentManager.GetNowHP() > 0 ? "face_joy"
        : parentManager.IsInDanger ? "face_sad"
        : UsualFace;

    /// <summary>Whether each of the icons for what helps and harms it is on.</summary>
    public IReadOnlyList<bool> Conditions => _buffIconListOnOff;

    /// <summary>The skill's display, which the opening shows last.</summary>
    public SceneObject SkillCountBaseObject => _skillDisplay;

    public void ResetAttackMotionSetting() => _miniChara.ResetAttackMotionSetting();

    /// <summary>Leads a strike: up the tower, then at the enemy.</summary>
    public void JumpUpAttackMotionStart(MiniCharaSkelController.DamageData record, int variant, List<Vector2> jumpPoints) => _miniChara.JumpUpAttackMotionStart(record, variant, jumpPoints);

    /// <summary>Follows the leader; only in the strike of all members this is seen.</summary>
    public void WarpAttackMotionStart(MiniCharaSkelController.DamageData record, int variant) => _miniChara.WarpAttackMotionStart(record, variant);

    public void SkillAttackMotionStart(MiniCharaSkelController.DamageData record) => _miniChara.SkillAttackMotionStart(record);

    /// <summary>Strikes beside the opponent's window.</summary>
    public void MatchWarpAttackMotionStart(MiniCharaSkelController.DamageData record, int variant, bool isLastAttacker, float delay) =>
        _miniChara.MatchWarpAttackMotionStart(record, variant, isLastAttacker, delay);

    public bool isAttackMotionPlaying() => _miniChara.isAttackMove;

    public bool isLastAttackDamageStart() => _miniChara.isLastAttackerDamageStart;

    public bool isSkillAttackMotionPlaying() => _miniChara.isSkillAttackMotionPlaying;

    public void UpdateMultiActive(bool active) => _miniChara.UpdateMultiActive(active);

    public void TweenAlpha(float start, float end, float duration) => _miniChara.TweenAlpha(start, end, duration);

    public void DamageMotionStart(int damagecolortype)
    {
        if (!_miniChara.isAttackMove && !_miniChara.isSkillAttackMotionPlaying)
            _miniChara.SetMotion_Damage(damagecolortype);
    }

    /// <summary>Joy after the battle; the displays at the figure's feet go.</summary>
    public void StartClearMotion(float delay)
    {
        _miniChara.ClearMotionStart(delay);
        Tween.Fade(_skillDisplay, 0, ClearFade);
        _attributeParts.Celebrate(ClearFade);
        if (_buffIcons != null)
            Tween.Fade(_buffIcons.Object, 0, ClearFade);
    }

    public void StartTrickAddAnimation(float delay) => Start(ShowTrick(delay));

    /// <summary>Lets an effect light up, anew if it still does.</summary>
    public void ShowEffect(CharacterEffect effect)
    {
        if (_effects.Child(effect.ToString()) is not { } shown)
            return;
        shown.IsOn = false;
        shown.IsOn = true;
    }

    /// <summary>The skill is stopped, and the player has tapped it.</summary>
    public void CharacterInactiveEffectActive()
    {
        ShowEffect(CharacterEffect.Inactive);
        _attributeParts.PlaySkillBanIconShake();
        Battle.PlaySEMain(DefineAudio.ASSETNAME_SE_BADSTATUS_SKILL_BAN_EFFECT);
    }

    public void UpdateBuffIconView()
    {
        BuffIconViewListAllOff(_buffIconListOnOff);
        var isBuffStopped = badStatusEffectManagerObj.CheckStop_Buff();
        foreach (var condition in Battle.FieldStatusLogicManager.Conditions)
            if (condition.BuffIconId != BUFFICON_NUM_NONE && !(isBuffStopped && condition.ConditionType == ConditionType.Buff) && Battle.fieldStatusManagerObj.IsUnder(this, condition.Id))
                _buffIconListOnOff[condition.BuffIconId] = true;
        badStatusEffectManagerObj.CheckIconView(_buffIconListOnOff);
        _buffIcons?.Show(_buffIconListOnOff);
        _attributeParts.EnableSkillIconActive(!_buffIconListOnOff[BUFFICON_NUM_BADSTATUS_Sealed]);
    }

    private IEnumerator ShowTrick(float delay)
    {
        yield return Wait.Seconds(delay);
        ShowEffect(CharacterEffect.Trick);
    }
}
