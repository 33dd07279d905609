using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The places where people stand in a story, and the frames that show pictures.</summary>
public sealed class StoryStage : Component
{
    private const float MovingSeconds = 0.25f;

    /// <summary>Three are smaller, and the outer ones step aside.</summary>
    private const float CrowdScale = 0.8f, CrowdWidth = 80;

    /// <summary>One swing to and fro, in seconds; the axes are never at their ends together.</summary>
    private const float Swing = 0.11f, SecondAxis = 1.7f;

    private readonly Dictionary<SceneObject, Vector2> _shaken = [];
    private Vector2[] _places = [];
    private bool _isCrowded;

    /// <summary>The places, from the left.</summary>
    public List<StoryLayer> Characters { get; } = [];

    public List<StoryLayer> Pictures { get; } = [];

    public Image? Background { get; private set; }

    /// <summary>Covers the stage while it fades.</summary>
    public Image? Curtain { get; private set; }

    /// <summary>The frame of this name; none, with an error, where there is no such one.</summary>
    public StoryLayer? Find(string label)
    {
        var found = Characters.Concat(Pictures).FirstOrDefault(x => x.Object.Name == label);
        if (found == null)
            Log.Error($"ラベル名({label})で表示しているコマは存在しません");
        return found;
    }

    /// <summary>Where somebody stands; none for who is off the stage.</summary>
    public StoryLayer? FindCharacter(string character) => Characters.Find(x => x.Character == character);

    /// <summary>Tails and wings are held behind the neighbours: nobody covers a face.</summary>
    public void PutBroadBehind()
    {
        foreach (var layer in Characters.OrderByDescending(static x => x.Figure!.OwnSize.X))
            layer.Object.MoveToFront();
    }

    /// <summary>Shakes an object about its place until it is told to stop.</summary>
    public void Shake(SceneObject target, Vector2 strength)
    {
        StopShaking(target);
        var place = _shaken[target] = target.Position;
        Tween.Run(target, Swing, share => target.Position = place + strength * new Vector2(MathF.Sin(share * MathF.Tau), MathF.Sin(share * SecondAxis * MathF.Tau))).Loop();
    }

    public void StopShaking(SceneObject target)
    {
        if (!_shaken.Remove(target, out var place))
            return;
        Tween.StopAll(target);
        target.Position = place;
    }

    protected override void OnCreated() => _places = [.. Characters.Select(static x => x.Object.Position)];

    protected override void OnFrame()
    {
        var isCrowded = Characters.Count(static x => x.Character != "") > 2;
        if (_isCrowded == isCrowded)
            return;
        _isCrowded = isCrowded;
        for (var i = 0; i < _places.Length; i++)
            Move(Characters[i].Object, _places[i] + (isCrowded ? new Vector2((i - 1) * CrowdWidth, 0) : Vector2.Zero), new Vector2(isCrowded ? CrowdScale : 1));
    }

    /// <summary>Whoever is not to be seen yet is there at once.</summary>
    private static void Move(SceneObject who, Vector2 place, Vector2 scale)
    {
        var (fromPlace, fromScale) = (who.Position, who.Scale);
        Tween.Run(who, who.Get<Group>() is { Alpha: > 0 } ? MovingSeconds : 0, share =>
        {
            who.Position = Vector2.Lerp(fromPlace, place, share);
            who.Scale = Vector2.Lerp(fromScale, scale, share);
        }).With(Ease.OutQuad);
    }
}
