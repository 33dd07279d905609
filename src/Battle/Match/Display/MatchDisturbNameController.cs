using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A slot that draws which disturbance comes, or goes. What it has drawn stays until it lands; then the next one has its turn.</summary>
public sealed class MatchDisturbNameController : Component
{
    private const int Turns = 10;
    private const float ROULETTE_INTERVAL = 0.06f;

    private static readonly string[] Others = ["cmn_skill_icon_0201", "cmn_skill_icon_0203", "cmn_skill_icon_0205"];

    private readonly ClipPlayer _mainAnimation = null!;
    private readonly Image _icon = null!, _name = null!;
    private readonly SceneObject _idle = null!;
    private readonly Queue<int> effectTypeQueue = [];

    /// <summary>Of those in the queue and the one that is shown.</summary>
    private int _landed;

    /// <summary>Trouble is on its way.</summary>
    public bool IsPlaying { get; private set; }

    public void RequestRoulette(int effect)
    {
        effectTypeQueue.Enqueue(effect);
        if (IsPlaying)
            return;
        (IsPlaying, Object.IsOn, _landed) = (true, true, 0);
        Start(Run());
    }

    /// <summary>The oldest one has landed.</summary>
    public void Finish() => _landed++;

    protected override void OnDisabled() => IsPlaying = false;

    private IEnumerator Run()
    {
        while (effectTypeQueue.TryDequeue(out var effect))
            yield return Start(Show(effect));
        Object.IsOn = false;
    }

    private IEnumerator Show(int effect)
    {
        _name.Object.IsOn = _idle.IsOn = false;
        _mainAnimation.Play("match_disturb_in");
        AudioManager.InstanceOrNone?.Play("se_match_slot_start");
        for (var i = 0; i < Turns && _landed == 0; i++)
        {
            _icon.Sprite = Resources.Sprites.Find(Others[i % Others.Length]);
            yield return Wait.Seconds(ROULETTE_INTERVAL);
        }
        AudioManager.InstanceOrNone?.Play("se_match_slot_stop");
        _icon.Sprite = Resources.Sprites.Find(IconOf(effect));
        _name.Sprite = Resources.Sprites.Find($"match_disturb_{effect:D3}");
        _name.Object.IsOn = _idle.IsOn = true;
        while (_landed == 0)
            yield return null;
        _landed--;
        _mainAnimation.Play("match_disturb_out");
        while (_mainAnimation.IsPlaying)
            yield return null;
    }

    private static string IconOf(int effect) =>
        $"cmn_skill_icon_{MasterDataStore.Instance.GetEnemySkillData(effect)?.icon_id ?? 0:D4}";
}
