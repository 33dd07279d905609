using Orvel.Engine;
using Parameter = Orvel.OutGame.SettingParameter.FromOutGameParamator;

namespace Orvel.InGame;

/// <summary>For those who work on the computer: how much it tries, and what becomes of the place that it chooses.</summary>
public sealed class MatchTrialView : Component
{
    private readonly Label _count = null!, _result = null!;

    public void SetUp(MatchPlayAIManager computer, Parameter settings)
    {
        (_count.Object.IsOn, _result.Object.IsOn) = (settings.physicsSim_displayCount, settings.physicsSim_displayResult);
        computer.Chosen += (count, best) =>
        {
            _count.Text = $"シム回数 {count}";
            _result.Text = best == null ? "シム結果 なし" : $"シム結果 {best.X:0.0} {best.Angle:0}° +{best.TopAfter - best.TopBefore:0.0} -{best.Lost}";
        };
    }
}
