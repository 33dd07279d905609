using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A slot that draws which disturbance comes, or goes: icons run past until one of them stays.</summary>
public sealed class MatchDisturbNameController : Component
{
    private const float ShowTime = 3;
    private const int Turns = 10;

    private static readonly string[] Others = ["cmn_skill_icon_0201", "cmn_skill_icon_0203", "cmn_skill_icon_0205"];

    private readonly ClipPlayer _mainAnimation = null!;
    private readonly Image _icon = null!, _name = null!;
    private readonly SceneObject _idle = null!;
    private Routine? _show;

    public void Play(int effect)
    {
        _show?.Stop();
        Object.IsOn = true;
        _show = Start(Show(effect));
    }

    /// <summary>It has landed.</summary>
    public void Stop()
    {
        _show?.Stop();
        Object.IsOn = false;
    }

    private IEnumerator Show(int effect)
    {
        _name.Object.IsOn = _idle.IsOn = false;
        _mainAnimation.Play("match_disturb_in");
        for (var i = 0; i < Turns; i++)
        {
            _icon.Sprite = Resources.Sprites.Find(Others[i % Others.Length]);
            yield return Wait.Seconds(0.06f);
        }
        _icon.Sprite = Resources.Sprites.Find(IconOf(effect));
        _name.Sprite = Resources.Sprites.Find($"match_disturb_{effect:D3}");
        _name.Object.IsOn = _idle.IsOn = true;
        yield return Wait.Seconds(ShowTime);
        _mainAnimation.Play("match_disturb_out");
        while (_mainAnimation.IsPlaying)
            yield return null;
        Object.IsOn = false;
    }

    private static string IconOf(int effect) =>
        $"cmn_skill_icon_{Game.MasterDataStore.Instance.GetEnemySkillData(effect)?.icon_id ?? 0:D4}";
}
