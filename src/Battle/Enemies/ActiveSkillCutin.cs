using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A boss fills the screen before the blow that it has gathered for.</summary>
public sealed class ActiveSkillCutin : Component
{
    private readonly ClipPlayer _clips = null!;
    private readonly Figure _figure = null!;
    private readonly Label _name = null!;

    public bool isAnimationPlaying => _clips.IsPlaying;

    public void SetActiveType(Skeleton skeleton, string skillName)
    {
        _name.Text = skillName;
        _figure.Skeleton = skeleton;
        _figure.Play("attack", loops: false);
    }

    /// <summary>Ends when the boss has left the screen.</summary>
    public async Task StartAnimation()
    {
        Object.IsOn = true;
        _clips.Play("ActiveSkill_CutIn");
        await _clips.WaitForEnd();
        Object.IsOn = false;
    }
}
