using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The way to the next treasure, through a land that moves past at three speeds. The first of the party walks there.</summary>
public sealed class TrialOrvelProgressUI : Component
{
    /// <summary>Between two steps of the way, and before the first and behind the last.</summary>
    private const float StepWidth = 148, Margin = 207;

    private const float PagingSeconds = 0.25f, StepSeconds = 0.8f;
    private const int FootstepsInStep = 2;

    /// <summary>A longer way takes no longer.</summary>
    private const int MostSteps = 4;

    private TrialOrvelProgressWayPoint wayPointTemplate = null!;
    private SceneObject scrollContentRect = null!;
    private SceneObject blackLineRectTransform = null!;
    private SceneObject _hero = null!;
    private OutGame_MiniCharaManager miniCharaManager = null!;
    private Button leftArrowButton = null!;
    private Button rightArrowButton = null!;
    private SceneObject[] _scenery = [];
    private float[] _speeds = [];
    private float _sceneryWidth;

    private readonly List<TrialOrvelProgressWayPoint> _points = [];

    private float _seen;
    private Tween? _scrolling;

    private float Width => Object.Rectangle!.Size.X;

    private float LastSeen => Math.Max(0, 2 * Margin + (_points.Count - 1) * StepWidth - Width);

    /// <summary>Lays out the way, with the hero on one of its steps.</summary>
    /// <param name="chosen">Called with the step whose treasure the player taps.</param>
    public void SetData(TrialOrvelWayPointData[] points, int standing, Action<TrialOrvelWayPointData> chosen)
    {
        foreach (var old in _points)
            old.Object.Destroy();
        _points.Clear();
        foreach (var point in points)
        {
            var made = wayPointTemplate.AddCopy();
            made.Object.Rectangle!.AnchoredPosition += new Vector2(point.Number * StepWidth, 0);
            made.SetData(point, chosen);
            _points.Add(made);
        }
        _hero.MoveToFront();
        var line = blackLineRectTransform.Rectangle!;
        line.Size = line.Size with { X = (points.Length - 1) * StepWidth };
        Stand(standing);
        See(standing * StepWidth);
    }

    /// <summary>Ends when the hero is there, or cannot come.</summary>
    public async Task ShowHero()
    {
        miniCharaManager.DestroyAllChara();
        await miniCharaManager.LoadFormationTopChara();
    }

    /// <summary>A page after the other: another tap on the way would end between two.</summary>
    public void OnPage(int direction)
    {
        if (_scrolling is not { IsRunning: true })
            See(Math.Clamp(_seen + direction * Width, 0, LastSeen), PagingSeconds);
    }

    /// <summary>Looks there first: the player may have gone on since. The box lies in front of the hero, however broad he is.</summary>
    public async Task OpenTreasureBox(int number)
    {
        var place = number * StepWidth;
        if (place < _seen || place > _seen + Width - 2 * Margin)
            await See(place, PagingSeconds).WaitForEnd();
        _points[number].Object.MoveToFront();
        await _points[number].OpenTreasureBox();
    }

    /// <summary>The land moves past, and the hero stays in the middle of it.</summary>
    public async Task Walk(int from, int to)
    {
        _scrolling?.Cancel();
        _hero.MoveToFront();
        var hero = miniCharaManager.MiniCharaControllerList.FirstOrDefault();
        if (hero.IsAlive())
            await hero.AsyncMotionWalk(EndToken, isLooping: true);
        var steps = Math.Min(to - from, MostSteps);
        for (var footstep = 0; footstep < FootstepsInStep * steps; footstep++)
            Delay.Call(static () => AudioManager.InstanceOrNone?.Play(DefineAudio.GetSEFileName(DefineAudio.SE_ID.Se_out_challenge_walk)), footstep * StepSeconds / FootstepsInStep, owner: Object);
        await Tween.Number(Object, from, to, StepSeconds * steps, place =>
        {
            Stand(place);
            See(place * StepWidth);
        }).WaitForEnd();
        if (hero.IsAlive())
            hero.Rest();
    }

    private void Stand(float step) => _hero.Rectangle!.AnchoredPosition = _hero.Rectangle.AnchoredPosition with { X = Margin + step * StepWidth };

    private Tween See(float place, float seconds)
    {
        _scrolling?.Cancel();
        return _scrolling = Tween.Number(Object, _seen, place, seconds, See);
    }

    /// <param name="place">The point of the way that lies at the left edge.</param>
    private void See(float place)
    {
        _seen = place;
        MoveTo(scrollContentRect, -place);
        foreach (var (scenery, speed) in _scenery.Zip(_speeds))
            MoveTo(scenery, -(place * speed % _sceneryWidth));
        (leftArrowButton.Object.IsOn, rightArrowButton.Object.IsOn) = (place > 1, place < LastSeen - 1);
    }

    private static void MoveTo(SceneObject x, float place) => x.Rectangle!.AnchoredPosition = x.Rectangle.AnchoredPosition with { X = place };
}
