using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>A slot that draws which disturbance comes, or goes. What it has drawn stays until it lands; then the next one has its turn.</summary>
public sealed class MatchDisturbNameController : Component
{
    private const float ROULETTTE_START_Y = 80, ROULETTE_SCROLL_DURATION = 0.2f, MaxRouletteTime = 2;

    private readonly ClipPlayer _mainAnimation = null!;
    private readonly Image _name = null!;

    /// <summary>They run through one behind the other.</summary>
    private readonly List<Image> _icons = [];
    private readonly SceneObject _idle = null!;
    private readonly Queue<int> effectTypeQueue = [];

    /// <summary>Of those in the queue and the one that is shown.</summary>
    private int _landed;
    private Sprite?[] _strip = [];
    private Vector2 _rest;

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

    protected override void OnCreated() => _rest = _icons[0].Object.Position;

    private IEnumerator Run()
    {
        while (effectTypeQueue.TryDequeue(out var effect))
            yield return Start(Show(effect));
        IsPlaying = Object.IsOn = false;
    }

    private IEnumerator Show(int effect)
    {
        _name.Object.IsOn = _idle.IsOn = false;
        _mainAnimation.Play("match_disturb_in");
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_RANDOMGIMMICK_START);
        for (var time = 0f; time < MaxRouletteTime && _landed == 0; time += Clock.FrameTime)
        {
            foreach (var (i, icon) in _icons.Index())
                Scroll(icon, time / ROULETTE_SCROLL_DURATION + (float)i / _icons.Count, i);
            yield return null;
        }
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_RANDOMGIMMICK_FIX_MINE);
        foreach (var icon in _icons)
            icon.Object.IsOn = icon == _icons[0];
        _icons[0].Sprite = IconOf(effect);
        for (var time = 0f; time < ROULETTE_SCROLL_DURATION; time += Clock.FrameTime)
        {
            Place(_icons[0], 1 - Ease.OutBack.At(time / ROULETTE_SCROLL_DURATION));
            yield return null;
        }
        Place(_icons[0], 0);
        _name.Sprite = Resources.Sprites.Find($"match_disturb_{effect:D3}");
        _name.Object.IsOn = _idle.IsOn = true;
        while (_landed == 0)
            yield return null;
        _landed--;
        _mainAnimation.Play("match_disturb_out");
        while (_mainAnimation.IsPlaying)
            yield return null;
    }

    /// <param name="turns">Each is a way from above the slot to below it.</param>
    private void Scroll(Image icon, float turns, int place)
    {
        if (_strip.Length == 0)
            _strip = ChooseStrip();
        icon.Object.IsOn = true;
        icon.Sprite = _strip[((int)turns * _icons.Count + place) % _strip.Length];
        Place(icon, 1 - turns % 1 * 2);
    }

    /// <param name="height">1 is above the slot.</param>
    private void Place(Image icon, float height) => icon.Object.Position = _rest + new Vector2(0, height * ROULETTTE_START_Y);

    /// <summary>Everything that could come.</summary>
    private static Sprite?[] ChooseStrip()
    {
        var masters = MasterDataStore.Instance;
        var rules = masters.GetRankMatchData(SettingParameter.DummyRankMatchID)!;
        return [.. new[] { rules.randomgimmick_w, rules.randomgimmick_s }
            .SelectMany(x => masters.GetRandomGimmickData(x)?.gimmickeffect_id ?? []).Distinct().Select(IconOf)];
    }

    public static Sprite? IconOf(int effect) =>
        Resources.Sprites.Find($"cmn_skill_icon_{MasterDataStore.Instance.GetEnemySkillData(effect)?.icon_id ?? 0:D4}");
}
