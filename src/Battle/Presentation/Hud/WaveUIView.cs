using System.Globalization;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Which wave it is, of how many, and which turn.</summary>
public sealed class WaveUIView : Component
{
    private readonly Label _now = null!, _max = null!;
    private readonly Label? _turn;

    public void UpdateWaveUIView(int now, int max) => (_now.Text, _max.Text) = (Plain(now), Plain(max));

    public void UpdateTurnText(int turn) => _turn?.Text = Plain(turn);

    private static string Plain(int number) => number.ToString(CultureInfo.InvariantCulture);
}
