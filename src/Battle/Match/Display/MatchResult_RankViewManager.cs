/*
 * Runs the rank display after a match. Count is a coroutine that shows the old points, waits,
 * counts to the new ones and lets a last clip finish; Skip cuts the stage that is running. Each
 * value goes through Show, which sets number, icon and bar and starts a clip when the class
 * differs from the one remembered in _class.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Counts the points of a rank match up or down, through the classes that they pass.</summary>
public sealed class MatchResult_RankViewManager : Component
{
    private const float INTERVALTIME = 1, COUNTUPTIME = 1;

    private static readonly Color Won = new(1, 222 / 255f, 0), Lost = new(0.56f, 0.78f, 1);

    private readonly Label _now = null!, _most = null!, _change = null!;
    private readonly Image _icon = null!, _fill = null!;
    private readonly SceneObject _up = null!;
    private readonly ClipPlayer _clips = null!;
    private int _class;
    private bool _isSkipped;

    public bool IsRankUp { get; private set; }

    public void Skip() => _isSkipped = true;

    public IEnumerator Count(int before, int change)
    {
        var masters = MasterDataStore.Instance;
        var first = masters.GetRankingRankReward_FromPoint(before, MatchRules.Season);
        // A loss is no rank up even though the class may change.
        IsRankUp = change > 0 && masters.GetRankingRankReward_FromPoint(before + change, MatchRules.Season)?.ID != first?.ID;
        (_change.Text, _change.Color) = ($"{change:+#,0;-#,0;±0}", change < 0 ? Lost : Won);
        Show(before);
        for (var time = 0f; time < INTERVALTIME && !_isSkipped; time += Clock.FrameTime)
            yield return null;
        if (change != 0 && !_isSkipped)
            AudioManager.InstanceOrNone?.Play(DefineAudio.GetSEFileName(DefineAudio.SE_ID.Se_out_expup));
        for (var time = 0f; time < COUNTUPTIME && !_isSkipped; time += Clock.FrameTime)
        {
            // The cast drops fractions towards zero: 1000 with a change of -50 shows 975 at half
            // time. While a clip runs, the inner loop holds the count, as time moves on only after
            // it.
            Show(before + (int)(change * time / COUNTUPTIME));
            do
                yield return null;
            while (_clips.IsPlaying && !_isSkipped); // a new class can be seen
        }
        // One skip ends the counting; clearing it means that another is needed to cut the clip
        // which the final value may start.
        _isSkipped = false;
        Show(before + change);
        while (_clips.IsPlaying && !_isSkipped)
            yield return null;
    }

    private void Show(int points)
    {
        _now.Text = $"{points:#,0}";
        _icon.Sprite = OutGame.MatchRankDisplay.IconOf(points);
        var masters = MasterDataStore.Instance;
        if (masters.GetRankingRankReward_FromPoint(points, MatchRules.Season) is not { ranking_point_min: var least, ranking_point_max: var most } rank)
            return;
        // 0 means that nothing has been shown yet, so the starting class plays no clip.
        if (_class != 0 && _class != rank.ID)
            ChangeClass();
        _class = rank.ID;
        // The class is the highest when one point beyond its maximum still leads to it.
        var isHighest = masters.GetRankingRankReward_FromPoint(most + 1, MatchRules.Season)?.ID == rank.ID;
        _most.Text = isHighest ? "" : $"/ {most:#,0}";
        // In a class from 1000 to 1500, 1100 points fill 0.2. A class without width gets a full
        // bar, which avoids dividing by zero.
        _fill.FillAmount = isHighest || most <= least ? 1 : (float)(points - least) / (most - least);
    }

    private void ChangeClass()
    {
        _up.IsOn = IsRankUp;
        _clips.Play(IsRankUp ? "match_class_up" : "match_class_down");
    }
}
