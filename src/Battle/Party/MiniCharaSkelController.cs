/*
 * Sets up a member's footer figure and its striking body, and plays the motions that need no
 * strike. Load must come first: it stores the member, through which Battle is reached, and then
 * makes the body and the skill effect that the strikes use. The light follows separately, once the
 * background is loaded. In each frame OnFrame matches the face to the motion that is playing.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A member's figure: it stands in the footer, and has a second body that jumps to the enemy.</summary>
public sealed partial class MiniCharaSkelController : Component
{
    private const string Idle = "idle", Fight = "fight", Attack = "attack", Special = "special", Jump = "jump", Damage = "damage", Joy = "joy";

    private readonly Figure _figure = null!;
    private readonly MiniCharaSkelForEffect _bodyPrefab = null!;
    private PartyMemberCharaManager _member = null!;
    /// <summary>
    /// Null until Load has made it; Move and StrikeAtWindow break off without it, but still land
    /// the blow.
    /// </summary>
    private MiniCharaSkelForEffect? _body;
    private SceneObject? _skillEffect;
    /// <summary>
    /// The face shown last, kept so that the figure is only touched when it changes.
    /// </summary>
    private string _face = PartyMemberCharaManager.UsualFace;

    /// <summary>
    /// Needs _member, so nothing that uses it may run before Load has begun.
    /// </summary>
    private OrvelBattleMain Battle => _member.parentManager.battlemainobj;

    internal Skeleton Skeleton => _figure.Skeleton!;

    internal async Task Load(PartyMemberCharaManager member)
    {
        _member = member;
        var graphic = member.GetCharaSDData.gra_id;
        // Loaded before the body is made, because Init hands the same skeleton on to it.
        _figure.Skeleton = await Resources.Load<Skeleton>(DefinePaths.INGAME_MINICHARA_SKELETONPATH(graphic));
        _figure.Play(Idle);
        _body = _bodyPrefab.Copy();
        _body.Init(this, member.GetCharaSDData, _figure.Skeleton);
        _skillEffect = (await Resources.Load<Prefab>(DefinePaths.INGAME_SKILLEFFECT_PREFABPATH(member.GetCharaSDData.ID))).Make();
        OrvelBattleMain.SetLayerRecursively(_skillEffect, _body.Object.Layer);
        if (Battle.isMatchMode)
            OrvelBattleMain.SetLayerRecursively(_body.Object, Object.Layer); // before the opponent's window
        // Not awaited: the member counts as loaded even while the background is not, and gets its
        // colour later.
        StandInLight(_body).Forget(this);
    }

    public void SetMotion_SkillUse() => _figure.PlayOnce(Jump, Idle);

    /// <summary>Flinches in the colour of what hurts.</summary>
    public void SetMotion_Damage(int damageColorType)
    {
        _figure.PlayOnce(Damage, Idle);
        _figure.ShowHurt(damageColorType switch
        {
            DefineFontColor.DAMAGECOLORTYPE_POISON => DefineFontColor.COLOR_DAMAGECOLOR_CHARA_POISONDAMAGE,
            DefineFontColor.DAMAGECOLORTYPE_FEAR => DefineFontColor.COLOR_DAMAGECOLOR_CHARA_FEARDAMAGE,
            DefineFontColor.DAMAGECOLORTYPE_BLEEDING => DefineFontColor.COLOR_DAMAGECOLOR_CHARA_BLEEDINGDAMAGE,
            _ => DefineFontColor.COLOR_DAMAGECOLOR_CHARA_NORMALDAMAGE,
        });
    }

    /// <summary>Who takes no part stands in the dark.</summary>
    public void UpdateMultiActive(bool active) => _figure.Color = Battle.BG2DsManagerObj.CharaAmbientColor * (active ? Color.White : new Color(0.5f, 0.5f, 0.5f));

    public void ClearMotionStart(float delay) => Start(Rejoice(delay));

    /// <summary>
    /// Sets the starting value at once instead of leaving it to the tween's first step.
    /// StrikeAtWindow calls it with 1, 1, 0 to make a faded figure visible again.
    /// </summary>
    public void TweenAlpha(float startAlpha, float endAlpha, float duration)
    {
        _figure.Alpha = startAlpha;
        Tween.Number(Object, startAlpha, endAlpha, duration, x => _figure.Alpha = x);
    }

    /// <summary>Motions have faces of their own; while the member only stands there, one sees how it feels.</summary>
    protected override void OnFrame()
    {
        // Only the idle motion shows the member's own face; during any other the usual one is put
        // back.
        var face = _figure.Playing?.Name == Idle ? _member.Face : PartyMemberCharaManager.UsualFace;
        if (face == _face)
            return;
        _face = face;
        _figure.Show("face", face);
    }

    /// <summary>
    /// Either may be missing if the component goes before Load has finished.
    /// </summary>
    protected override void OnDestroyed()
    {
        _body?.Object.Destroy();
        _skillEffect?.Destroy();
    }

    /// <summary>The land is loaded beside the party.</summary>
    private async Task StandInLight(MiniCharaSkelForEffect body)
    {
        // EndToken ends the wait if the component goes before the background is there.
        await Delay.Until(() => Battle.BG2DsManagerObj.loadedData, EndToken);
        _figure.Color = body.Light = Battle.BG2DsManagerObj.CharaAmbientColor;
    }

    /// <summary>
    /// The joy loops, so the figure does not return to idle by itself.
    /// </summary>
    private IEnumerator Rejoice(float delay)
    {
        yield return Wait.Seconds(delay);
        _figure.Play(Joy, loops: true);
    }
}
