/*
 * Shows the user of a skill over the battle and lets the animation clip drive what follows. SetUp
 * comes first, because it stores the battle and the user that the later calls rely on and sets the
 * flag behind isWaitNextSequence; StartAnimation then plays the clip. Only SkillCutinEnd lowers
 * that flag, so whoever waits on it is held until that call comes.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The user of a skill fills the screen, with the skill's name. Its clip tells when the blow comes.</summary>
public sealed class Skill_CutIn_CharacterManager : Component
{
    private readonly ClipPlayer _clips = null!;
    private readonly Image _ground = null!;
    private readonly Figure _figure = null!;
    private readonly Label _skillName = null!;
    private readonly CameraCutInManager _camera = null!;

    private OrvelBattleMain _battle = null!;
    private PartyMemberCharaManager _user = null!;
    private bool _isView;

    public void SetUp(OrvelBattleMain driver, PartyMemberCharaManager member)
    {
        (_battle, _user, _isView) = (driver, member, true);
        _camera.SetUpGameSceneObjects(driver);
        _skillName.Text = member.GetCharaSkillData.chara_skill_name;
        _ground.Color = DefineFontColor.ATTRIBUTE_COLOR[member.GetCharaSDData.attribute];
        // The skeleton arrives through a callback, so the last user's figure is cleared first; if
        // the load fails, the figure stays empty and the cut-in goes on without it.
        _figure.Skeleton = null;
        Resources.Load<Skeleton>(DefinePaths.INGAME_SKILLCUTINCHARA_SKELETONPATH(member.GetCharaSDData.gra_id), ShowUser, static _ => { });
    }

    public void StartAnimation()
    {
        Object.IsOn = true;
        _clips.Play("Skill_CutIn");
    }

    /// <summary>True until the cut-in is over.</summary>
    public bool isWaitNextSequence() => _isView;

    /// <summary>Told by the clip.</summary>
    public void OrvelObject_hiddenStart() => _battle.AllOrvelAlphaHidden(true);

    public void SPAnimationStart() => _battle.playerActionController.SkillUseJumpUpStart(_user);

    public void SkillCutinEnd()
    {
        _isView = false;
        _battle.playerActionController.BlackBG_CanvasUIBack_SetSkillEndImage();
        Object.IsOn = false;
    }

    private void ShowUser(Skeleton skeleton)
    {
        _figure.SetModelAndInitSkin(skeleton, isSkinEffectOn: _user.EvolutionCount > 0);
        _figure.Play("fight");
    }
}
