/*
 * Passes cut-in calls on to their managers, each of which may be absent; the call then does
 * nothing, so callers need no check of their own. The question whether the members may jump turns
 * on the same case: a missing manager gives null, null is not false, and the answer is yes, so
 * nobody waits for a cut-in that does not exist.
 */
namespace Orvel.InGame;

/// <summary>The cut-ins, which a battle may lack.</summary>
public partial class OrvelBattlePlayerActionController
{
    public void Skill_CutIn_Character_SetUp(PartyMemberCharaManager member) => battleMain.Skill_CutIn_CharacterManagerObj?.SetUp(battleMain, member);

    public void Skill_CutIn_Character_AnimationStart() => battleMain.Skill_CutIn_CharacterManagerObj?.StartAnimation();

    public void AllAttack_CutIn_Character_SetUp() => battleMain.AllAttack_CutIn_CharacterManagerObj?.SetUp(battleMain);

    public void AllAttack_CutIn_Character_AnimationReady() => battleMain.AllAttack_CutIn_CharacterManagerObj?.PlayReady();

    public void AllAttack_CutIn_Character_AnimationStart() => battleMain.AllAttack_CutIn_CharacterManagerObj?.PlayStart();

    /// <summary>The members may jump; without a cut-in they may at once.</summary>
    public bool AllAttack_CutIn_Character_AnimationPlayCharaMoveOK() => battleMain.AllAttack_CutIn_CharacterManagerObj?.isCharaMoveOK() != false;

    public void BlackBG_CanvasUIBack_AnimationStart() => battleMain.BlackBG_CanvasUIBackManagerObj?.PlayAnimation();

    public void BlackBG_CanvasUIBack_SetSkillEndImage() => battleMain.BlackBG_CanvasUIBackManagerObj?.SetSkillEndImage();
}
