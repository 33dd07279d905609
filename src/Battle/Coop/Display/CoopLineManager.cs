using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The markers of the other players. Those at about the same height stand one below the other.</summary>
public sealed class CoopLineManager : Component
{
    /// <summary>What a marker needs, in units of a canvas that is so high.</summary>
    private const float Room = 94, CanvasHeight = 1920;

    /// <summary>The sign of the line is a little higher than a marker.</summary>
    private const float SignRoom = 1.12f;

    private const int Rounds = 6;

    /// <summary>By the seats.</summary>
    private readonly List<CoopOtherPlayerLine> _lines = [];

    /// <summary>From the highest one down.</summary>
    private readonly List<CoopOtherPlayerLine> _others = [];

    private CoopOrvelBattleMain _battle = null!;

    public void SetUp(CoopOrvelBattleMain battle)
    {
        _battle = battle;
        foreach (var player in battle.PlayerDataList)
        {
            var line = _lines[player.playerNumber];
            line.Object.IsOn = player != battle.MyPlayerData;
            if (!line.Object.IsOn)
                continue;
            line.SetUp(battle, player);
            _others.Add(line);
        }
    }

    public void ShowStamp(int seat, int stamp) => _lines[seat].ShowStamp(stamp);

    protected override void OnLateFrame()
    {
        if (_battle is not { initFinished: true })
            return;
        var canvas = this.Above<Canvas>()!;
        var room = Room / CanvasHeight * (canvas.FromScreen(Screen.Size).Y - canvas.FromScreen(Vector2.Zero).Y);
        var sign = canvas.FromScreen(_battle.LineManagerObj.GetLineScreenPoint()).Y;
        _others.Sort(static (a, b) => b.Height.CompareTo(a.Height));
        Span<float> places = stackalloc float[_others.Count];
        for (var i = 0; i < places.Length; i++)
            places[i] = _others[i].Height;
        for (var round = 0; round < Rounds; round++)
        {
            GiveWay(places, sign, SignRoom * room);
            Spread(places, room);
        }
        for (var i = 0; i < places.Length; i++)
            _others[i].GlideTo(places[i]);
    }

    /// <summary>The sign of the line to be reached stays where it is.</summary>
    private static void GiveWay(Span<float> places, float sign, float room)
    {
        foreach (ref var place in places)
            if (MathF.Abs(place - sign) < room)
                place = place < sign ? sign - room : sign + room;
    }

    /// <summary>Two that are too close make way, each by half.</summary>
    private static void Spread(Span<float> places, float room)
    {
        for (var i = 1; i < places.Length; i++)
        {
            var missing = room - (places[i - 1] - places[i]);
            if (missing <= 0)
                continue;
            places[i - 1] += missing / 2;
            places[i] -= missing / 2;
        }
    }
}
