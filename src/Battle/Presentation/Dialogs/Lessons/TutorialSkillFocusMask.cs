using Orvel.Engine;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Leaves the player nothing to touch but a skill, until he has used it.</summary>
public sealed class TutorialSkillFocusMask : Component
{
    private readonly TutorialPointer _pointer = null!;
    private PartyMemberCharaManager _member = null!;

    public static void Show(PartyMemberCharaManager member) =>
        Prefab.Load("InGameParts/Tutorial/TutorialSkillFocusMask").Make<TutorialSkillFocusMask>()._member = member;

    protected override void OnFrame()
    {
        if (_member.IsAlive() && _member.parentManager.battlemainobj.isTutorialFocusSkill)
            _pointer.PointAt(_member.SkillButton);
        else
            Object.Destroy();
    }
}
