using System.Globalization;
using Orvel.Engine;
using Orvel.Game;
using Parameter = Orvel.Game.SettingParameter.FromOutGameParamator;

namespace Orvel.OutGame;

/// <summary>For those who work on matches: the computer with settings of one's own, and rooms without a search. Nothing is reported.</summary>
[Screen(DefineOutGameUI.MATCH_TEST_GAME)]
public sealed class MenuMatch : MenuBasePlus
{
    private readonly TextField physicsSimSpeedInput = null!, physicsSimMaxTrialInput = null!, physicsSimDurationInput = null!;
    private readonly Toggle physicsSimDisplayCounter = null!, physicsSimDisplayOrvel = null!, physicsSimDisplayResult = null!;

    /// <summary>The opponent only holds its block.</summary>
    public void PlayIdleAI() => Play(isIdle: true);

    public void PlayPhisicsSimAI() => Play(isIdle: false);

    protected override void Init_Original()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground });
        physicsSimSpeedInput.Text = $"{Parameter.physicsSim_speed}";
        physicsSimMaxTrialInput.Text = $"{Parameter.physicsSim_trial}";
        physicsSimDurationInput.Text = Parameter.physicsSim_duration.ToString(CultureInfo.InvariantCulture);
        (physicsSimDisplayCounter.IsChosen, physicsSimDisplayOrvel.IsChosen, physicsSimDisplayResult.IsChosen) =
            (Parameter.physicsSim_displayCount, Parameter.physicsSim_displayOrvel, Parameter.physicsSim_displayResult);
        MenuController.Instance.EndLoading(this);
    }

    private void Play(bool isIdle)
    {
        if (CanNotAction)
            return;
        _ = int.TryParse(physicsSimSpeedInput.Text, out var speed);
        _ = int.TryParse(physicsSimMaxTrialInput.Text, out var trials);
        _ = float.TryParse(physicsSimDurationInput.Text, CultureInfo.InvariantCulture, out var duration);
        (Parameter.physicsSim_speed, Parameter.physicsSim_trial, Parameter.physicsSim_duration) = (Math.Max(1, speed), Math.Max(1, trials), duration);
        (Parameter.physicsSim_displayCount, Parameter.physicsSim_displayOrvel, Parameter.physicsSim_displayResult) =
            (physicsSimDisplayCounter.IsChosen, physicsSimDisplayOrvel.IsChosen, physicsSimDisplayResult.IsChosen);
        var party = MatchEntry.DescribeParty();
        var own = MatchEntry.Own(party.formation, party.crystalList);
        MatchEntry.Begin(SettingParameter.MatchType.Rank, own, own with { PlayerId = 0, Name = "コンピュータ" }, isFirst: true, isAgainstComputer: true);
        (Parameter.isIdleAI, Parameter.isTestAI, Parameter.getRankMatchLogResult) = (isIdle, true, null);
    }
}
