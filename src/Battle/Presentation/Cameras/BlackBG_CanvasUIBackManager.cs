using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Darkens the field behind the footer while a skill is called.</summary>
public sealed class BlackBG_CanvasUIBackManager : Component
{
    private readonly ClipPlayer _clips = null!;

    public void PlayAnimation()
    {
        Object.IsOn = true;
        _clips.Play("SkillBGFadeIn");
    }

    /// <summary>The cut-in is over.</summary>
    public void SetSkillEndImage() => Object.IsOn = false;
}
