/*
 * Plays the motions of a member's figure and owns the second body. Load has to come first, as it
 * sets the member, the skeleton and, where there is a prefab, that body. Motions for a single
 * event go through PlayOnce and fall back to the idle one, while the joy at the end loops. Colour
 * and alpha are set on the figure alone.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A member's figure: it stands in the footer, and has a second body that jumps to the enemy.</summary>
public sealed partial class MiniCharaSkelController : Component
{
    private const string Idle = "fight", Attack = "attack", Special = "special", Jump = "jump", Damage = "damage", Joy = "joy";
    private const float DamageColorTime = 0.5f;

    private readonly Figure _figure = null!;
    private PartyMemberCharaManager _member = null!;
    /// <summary>
    /// Null until Load is through, and for good where the prefab is missing.
    /// </summary>
    private MiniCharaSkelForEffect? _body;

    private OrvelBattleMain Battle => _member.parentManager.battlemainobj;

    /// <summary>Loads both bodies; without the second one blows land at once.</summary>
    internal async Task Load(PartyMemberCharaManager member)
    {
        // Set before the first wait, so that Battle can be used while the skeleton is still
        // loading.
        _member = member;
        var graphic = member.GetCharaSDData.gra_id;
        _figure.Skeleton = await Resources.Load<Skeleton>(DefinePaths.INGAME_MINICHARA_SKELETONPATH(graphic));
        _figure.Play(Idle);
        if (await PartyMembersManager.LoadOptional(DefinePaths.INGAME_CHARA_PREFABPATH(graphic)) is not { } prefab)
            return;
        _body = prefab.Make<MiniCharaSkelForEffect>();
        // Both bodies use the one skeleton that was loaded for the figure.
        _body.Init(this, _figure.Skeleton);
    }

    public void SetMotion_SkillUse() => PlayOnce(Jump);

    /// <summary>Flinches in the colour of what hurts.</summary>
    public void SetMotion_Damage(int damageColorType)
    {
        PlayOnce(Damage);
        _figure.Material.SetColor("_DamageColor", damageColorType switch
        {
            DefineFontColor.DAMAGECOLORTYPE_POISON => DefineFontColor.COLOR_DAMAGECOLOR_CHARA_POISONDAMAGE,
            DefineFontColor.DAMAGECOLORTYPE_FEAR => DefineFontColor.COLOR_DAMAGECOLOR_CHARA_FEARDAMAGE,
            DefineFontColor.DAMAGECOLORTYPE_BLEEDING => DefineFontColor.COLOR_DAMAGECOLOR_CHARA_BLEEDINGDAMAGE,
            _ => DefineFontColor.COLOR_DAMAGECOLOR_CHARA_NORMALDAMAGE,
        });
        // The colour goes back by time, not with the end of the motion.
        Delay.Call(() => _figure.Material.SetColor("_DamageColor", DefineFontColor.COLOR_DAMAGECOLOR_CHARA_DEFAULT), DamageColorTime, scaled: true, Object);
    }

    public void ClearMotionStart(float delay) => Start(Rejoice(delay));

    public void TweenAlpha(float startAlpha, float endAlpha, float duration)
    {
        // Set at once, so that the figure does not show its old alpha until the tween takes its
        // first step.
        _figure.Alpha = startAlpha;
        Tween.Number(Object, startAlpha, endAlpha, duration, x => _figure.Alpha = x);
    }

    /// <summary>
    /// The second body is made as an object of its own, so it is ended here along with the figure.
    /// </summary>
    protected override void OnDestroyed() => _body?.Object.Destroy();

    private void PlayOnce(string motion)
    {
        // Without the loop the motion comes to an end, and the queued idle one can follow.
        _figure.Play(motion, loops: false);
        _figure.Queue(Idle);
    }

    private IEnumerator Rejoice(float delay)
    {
        yield return Wait.Seconds(delay);
        _figure.Play(Joy, loops: true);
    }
}
