/*
 * Starts a match against the computer in which both sides have the player's own party. Init fills
 * the fields and toggles from _settings, and Play reads them back, stores them there and hands
 * them to MatchEntry.Begin. As _settings is static, the values outlive the screen and appear again
 * when it is next opened.
 */
using System.Globalization;
using Orvel.Engine;
using Orvel.Game;
using Parameter = Orvel.OutGame.SettingParameter.FromOutGameParamator;

namespace Orvel.OutGame;

/// <summary>For those who work on matches: the computer with settings of one's own, and rooms without a search. Nothing is reported.</summary>
[Screen(DefineOutGameUI.MATCH_TEST_GAME)]
public sealed class MenuMatch : Menubase
{
    private readonly TextField physicsSimSpeedInput = null!, physicsSimMaxTrialInput = null!, physicsSimDurationInput = null!;

    /// <summary>As they were set last.</summary>
    private static Parameter _settings = new();

    private readonly Toggle physicsSimDisplayCounter = null!, physicsSimDisplayOrvel = null!, physicsSimDisplayResult = null!;

    /// <summary>The opponent only holds its block.</summary>
    public void PlayIdleAI() => Play(isIdle: true);

    public void PlayPhisicsSimAI() => Play(isIdle: false);

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground, m_Music = DefineAudio.BGM_ID.OUT_MATCH });
        physicsSimSpeedInput.Text = $"{_settings.physicsSim_speed}";
        physicsSimMaxTrialInput.Text = $"{_settings.physicsSim_trial}";
        // Written with the invariant culture because Play reads it that way. A culture with a
        // decimal comma would write "0,5", which the invariant parser takes for 5.
        physicsSimDurationInput.Text = _settings.physicsSim_duration.ToString(CultureInfo.InvariantCulture);
        (physicsSimDisplayCounter.IsChosen, physicsSimDisplayOrvel.IsChosen, physicsSimDisplayResult.IsChosen) =
            (_settings.physicsSim_displayCount, _settings.physicsSim_displayOrvel, _settings.physicsSim_displayResult);
        MenuController.Instance.EndLoading(this);
    }

    /// <summary>
    /// Both buttons end here. isIdle sets isIdleAI and its opposite sets isPhysicsSimAI, so exactly
    /// one of the two is on.
    /// </summary>
    private void Play(bool isIdle)
    {
        if (CanNotAction)
            return;
        // Whether parsing worked does not matter: it leaves 0 where it fails. Speed and trials are
        // then raised to at least 1, so "abc" and "-3" both become 1, while an unreadable duration
        // stays 0.
        _ = int.TryParse(physicsSimSpeedInput.Text, out var speed);
        _ = int.TryParse(physicsSimMaxTrialInput.Text, out var trials);
        _ = float.TryParse(physicsSimDurationInput.Text, CultureInfo.InvariantCulture, out var duration);
        var party = MatchEntry.DescribeParty();
        var own = MatchEntry.Own(party.formation, party.crystalList);
        // The opponent is a copy of the own side with another name and the player id 0, which rank
        // matches also use for the computer.
        _settings = new()
        {
            matchMyself = own,
            matchOpponent = own with { PlayerId = 0, Name = "コンピュータ" },
            isInitialHost = true,
            isPhysicsSimAI = !isIdle,
            isIdleAI = isIdle,
            isTestAI = true,
            physicsSim_speed = Math.Max(1, speed),
            physicsSim_trial = Math.Max(1, trials),
            physicsSim_duration = duration,
            physicsSim_displayCount = physicsSimDisplayCounter.IsChosen,
            physicsSim_displayOrvel = physicsSimDisplayOrvel.IsChosen,
            physicsSim_displayResult = physicsSimDisplayResult.IsChosen,
        };
        MatchEntry.Begin(_settings);
    }
}
