using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The opponent uses a skill: its icon flashes up at his window.</summary>
public sealed class MatchPlayerSkillEffectController : Component
{
    private readonly ClipPlayer _anim = null!;
    private readonly Image _skillImage = null!;

    public void Play(int icon)
    {
        _skillImage.Sprite = Resources.Sprites.Find(DefinePaths.ACTIVESKILL_ICON_SPRITEATLAS_SpriteName(icon));
        Object.IsOn = true;
        _anim.Play();
    }

    protected override void OnFrame()
    {
        if (!_anim.IsPlaying)
            Object.IsOn = false;
    }
}
