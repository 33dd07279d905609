using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>The opponent uses a skill: its icon flashes up at his window, and its name stays a little longer.</summary>
public sealed class MatchPlayerSkillEffectController : Component
{
    private readonly ClipPlayer _anim = null!;
    private readonly Image _skillImage = null!;
    private readonly Label _name = null!;

    public void Play(_SD_CharaSkillMaster skill)
    {
        _skillImage.Sprite = Resources.Sprites.Find(DefinePaths.ACTIVESKILL_ICON_SPRITEATLAS_SpriteName(skill.skill_icon_id));
        _name.Text = skill.chara_skill_name;
        Object.IsOn = true;
        _anim.Play();
    }

    protected override void OnFrame()
    {
        if (!_anim.IsPlaying)
            Object.IsOn = false;
    }
}
