using System.Globalization;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Which wave it is, of how many, and which turn.</summary>
public sealed class WaveUIView : Component
{
    private readonly Label _now = null!, _max = null!;
    private readonly Label? _turn, _name;
    private readonly SceneObject? _count, _player;
    private readonly Image? _number;

    public void UpdateWaveUIView(int now, int max) => (_now.Text, _max.Text) = (Plain(now), Plain(max));

    /// <param name="limit">The last turn; 0 for no limit.</param>
    public void UpdateTurnText(int turn, int limit) => _turn?.Text = limit > 0 ? $"{Plain(turn)}/{Plain(limit)}" : Plain(turn);

    /// <summary>Who fights together has one wave, and wants to know which player he is.</summary>
    public void ShowPlayer(int seat, string name)
    {
        (_count!.IsOn, _player!.IsOn) = (false, true);
        (_number!.Sprite, _name!.Text) = (Resources.Sprites.Find($"icon_player_{seat + 1}"), name);
    }

    private static string Plain(int number) => number.ToString(CultureInfo.InvariantCulture);
}
