/*
 * Opens the page for the class that the given points belong to, with sound, icon and words;
 * closing it is left to the caller.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A new class has been reached.</summary>
public sealed class MatchResult_RankUpViewManager : Component
{
    private readonly Image _icon = null!;
    private readonly Label _words = null!;

    public void Show(int points)
    {
        Object.IsOn = true;
        Input.LetSeeOnce();
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_PLAYERRANKUP);
        _icon.Sprite = OutGame.MatchRankDisplay.IconOf(points);
        // Points without a rank name give empty words here.
        _words.Text = DefineTexts.GetMatchResult_RankUPText(DefineTexts.GetRankName_FromRankMatchPoint(points, MatchRules.Season) ?? "");
    }
}
