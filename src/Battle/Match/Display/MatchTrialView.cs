/*
 * Shows a trial count and a scoring result, each switched on by its own setting. The count is
 * polled from the computer every frame, while the result changes only when Chosen fires. OnFrame
 * reads the computer that SetUp stores, so SetUp has to come first.
 */
using Orvel.Engine;
using Parameter = Orvel.OutGame.SettingParameter.FromOutGameParamator;

namespace Orvel.InGame;

/// <summary>For those who work on the computer: how much it tries, and why it chooses the place that it does.</summary>
public sealed class MatchTrialView : Component
{
    private readonly Label _count = null!, _result = null!;
    private readonly SceneObject _counts = null!, _results = null!;
    private MatchPlayAIManager _computer = null!;

    public void SetUp(MatchPlayAIManager computer, Parameter settings)
    {
        _computer = computer;
        (_counts.IsOn, _results.IsOn) = (settings.physicsSim_displayCount, settings.physicsSim_displayResult);
        // A null best has no number to print, so that case shows only the text for no valid score.
        computer.Chosen += (best, score, terms) => _result.Text = best == null ? "有効なスコアなし" :
            $"評価スコア:{score} 試行番号:{best.Number}\n"
            + $"[係数] 高さ:{terms.ai_coefficient_a} ずれなさ：{terms.ai_coefficient_b} 最高点:{terms.ai_coefficient_c}\n"
            + $"[係数] バランス:{terms.ai_coefficient_d} フィット：{terms.ai_coefficient_e} ドロップ:{terms.ai_coefficient_f}";
    }

    protected override void OnFrame() => _count.Text = _computer.TrialCount.ToString();
}
