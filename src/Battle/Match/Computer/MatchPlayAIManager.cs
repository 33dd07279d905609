using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>
/// Plays the computer's side: it lets the held block fall in many places of a trial field, and drops it, as a finger would, where the
/// tower gains most. How long it may think depends on the player's rank, and on who is ahead.
/// </summary>
public sealed class MatchPlayAIManager : Component
{
    private const float MIN_THINKING_TIME = 0.8f, MAX_THINKING_TIME = 100, THINKING_TIME_MASTER_UNIT = 100, THINKING_TIME_VARIATION = 0.1f;
    private const float CHANGE_THINKING_TIME_DELTA_HEIGHT = 50, RESET_THINKING_TIME_DELTA_HEIGHT = 25;
    private const float Turn = -30, HalfTurn = 180, DropRange = 1.8f;

    /// <summary>In meters; so high a tower is too good to lose a block of it.</summary>
    private const int ValuableHeight = 100;

    /// <summary>Whatever holds the computer up, it lets go of a block after so many seconds.</summary>
    private const double LongestTurn = 20;

    /// <summary>Hollows into which something may fit.</summary>
    private static readonly string[] Hollows = ["1221", "12221", "122221", "1331", "13331"];

    private MatchPlayOrvelBattleMain _battle = null!;
    private _SD_AiCategoryMaster? aiCategoryData;
    private TrialField? _field;
    private float currentThinkingTimeVariation;
    private Routine? _play;
    private OrvelObject? _held;
    private double _heldSince;
    private int _turnOfSkill = -1;

    private SettingParameter.FromOutGameParamator Settings => _battle.Settings;

    /// <summary>Places tried for the block in hand.</summary>
    public int TrialCount => _field?.Count ?? 0;

    /// <summary>Where a block is to go, if any place is good, with its score and what that was reckoned by.</summary>
    public event Action<Trial?, float, _SD_AiEvaluationMaster>? Chosen;

    public void Init(MatchPlayOrvelBattleMain battle)
    {
        _battle = battle;
        var masters = MasterDataStore.Instance;
        var rank = masters.GetRankingRankReward_FromPoint(battle.OtherSide.RankPoint, MatchRules.Season);
        aiCategoryData = Settings.isTestAI ? null : masters.GetAiCategoryData(rank?.rank_category ?? 1);
    }

    /// <summary>Once a frame, while the computer holds a block.</summary>
    public void ProceedAI()
    {
        if (_held != _battle.blockController.GeneOrvelObject)
            (_held, _heldSince) = (_battle.blockController.GeneOrvelObject, Clock.Time);
        if (_held != null && Clock.Time - _heldSince > LongestTurn && _battle.CheckFallPosSetting())
        {
            _play?.Stop();
            _battle.OrvelBattleTouchManagerObj.Drop(_held);
        }
        else if (_play is not { IsOver: false } && _battle.CanUseSkillorSupport())
        {
            _play = Start(Play());
        }
    }

    protected override void OnDestroyed() => _field?.Object.Destroy();

    /// <summary>One skill a turn, then the block.</summary>
    private IEnumerator Play()
    {
        var skill = _turnOfSkill == _battle.TurnCount ? null : _battle.PartyMembersManagerObj.partyCharas.Find(static x => x.isUseActiveSkill() && !x.badStatusEffectManagerObj.CheckStop_Skill());
        if (skill != null)
        {
            _turnOfSkill = _battle.TurnCount;
            _battle.playerActionController.ActiveSkillUse(skill.manageNum);
            _held = null;
        }
        else if (_battle.blockController.GeneOrvelObject is { } held)
        {
            yield return Place(held);
        }
    }

    private IEnumerator Place(OrvelObject held)
    {
        _field ??= TrialField.Make(_battle);
        Trial? best = null;
        var end = 0.0;
        foreach (var turn in (float[])[0, HalfTurn])
        {
            end = Clock.RealTime + ThinkingTime();
            var trials = new List<Trial>();
            yield return Start(_field.Try(held, FindHollow().Concat(Places(aiCategoryData?.attempt_num ?? Settings.physicsSim_trial)), held.rotForSimpleAI + turn, end, trials));
            var (terms, attackHeight) = (FindTerms(trials.FirstOrDefault()?.TopBefore ?? 0), _battle.LineManagerObj.GetHeightMeter_Attack());
            best = trials.MaxBy(x => x.Judge(terms, attackHeight));
            Chosen?.Invoke(best, best?.Judge(terms, attackHeight) ?? 0, terms);
            if (IsBearable(best?.Lost ?? 1))
                break;
        }
        var (x, angle) = best == null ? (0, held.rotForSimpleAI) : (best.X, best.Angle);
        yield return Start(Operate(held, x, angle, end));
        if (held.IsAlive() && held == _battle.blockController.GeneOrvelObject && _battle.CheckFallPosSetting())
            _battle.OrvelBattleTouchManagerObj.Drop(held);
    }

    /// <summary>Losing so many blocks neither ends the match nor ruins a high tower.</summary>
    private bool IsBearable(int lost) => lost == 0
        || (_battle.LineManagerObj.GetNowOrvelHeightMeter() < ValuableHeight && lost * _battle.CalcBlockDropDamage() < _battle.PartyMembersManagerObj.GetNowHP());

    /// <summary>Where the tower's surface invites to lay something, if there is such a place.</summary>
    private IEnumerable<float> FindHollow()
    {
        if (_battle.blockController.GetOrvelMaxPos(isBackGroundIncluded: false, isDisturbBlockIncluded: false) is not { } top)
            return [];
        var (world, ground) = (PhysicsWorld.Of(_battle.Object), _battle.baseGroundManager.Object.WorldPosition);
        var left = ground.X - MatchBlockChecker.numOfBlockX / 2f * MatchBlockChecker.BLOCK_INTERVAL_X;
        var checker = new MatchBlockChecker(x => world.At(x).Exists(static x => x.Object.Above<OrvelObjectBase>() != null), ground with { X = left });
        return checker.SearchPattern(Hollows, top.Y + 2 * MatchBlockChecker.BLOCK_INTERVAL_Y) is { DropX: var x } ? [x - ground.X] : [];
    }

    /// <summary>From the middle to the sides.</summary>
    private static float[] Places(int count) =>
        [.. Enumerable.Range(0, count).Select(x => count < 2 ? 0 : DropRange * (2f * x / (count - 1) - 1)).OrderBy(MathF.Abs)];

    private static _SD_AiEvaluationMaster FindTerms(float height) => MasterDataStore.Instance.GetAiEvaluationData((int)Math.Max(0, height)) ?? new()
    {
        ai_coefficient_a = -10, ai_coefficient_b = 99, ai_coefficient_c = -15, ai_coefficient_d = -50, ai_coefficient_e = 410, ai_coefficient_f = 100,
    };

    /// <summary>Who is far ahead takes more time, who is far behind less.</summary>
    private float ThinkingTime()
    {
        var lead = _battle.LineManagerObj.GetNowOrvelHeightMeter() - _battle.Opponent.Status.height;
        if (Math.Abs(lead) >= CHANGE_THINKING_TIME_DELTA_HEIGHT)
            currentThinkingTimeVariation += lead > 0 ? THINKING_TIME_VARIATION : -THINKING_TIME_VARIATION;
        else if (Math.Abs(lead) <= RESET_THINKING_TIME_DELTA_HEIGHT)
            currentThinkingTimeVariation = 0;
        var time = aiCategoryData != null ? aiCategoryData.thinking_time / THINKING_TIME_MASTER_UNIT : Settings.physicsSim_duration;
        return Math.Clamp(time + currentThinkingTimeVariation, MIN_THINKING_TIME, MAX_THINKING_TIME);
    }

    /// <summary>Turns the block tap by tap and carries it to its place. The time for thinking has room for that with one tap; all others come on top.</summary>
    private IEnumerator Operate(OrvelObject held, float x, float angle, double end)
    {
        var (interval, duration, rest) = (RandomSource.Shared.Next(0.15f, 0.25f), RandomSource.Shared.Next(0.8f, 1.2f), RandomSource.Shared.Next(0.1f, 0.3f));
        while (Clock.RealTime + interval + duration + rest < end)
            yield return null;
        for (var turns = (int)MathF.Round(MathF.Abs(angle / Turn)); turns > 0; turns--)
        {
            held.Object.Angle += Turn;
            yield return Wait.Seconds(interval);
        }
        var from = held.Object.WorldPosition.X;
        var to = _battle.baseGroundManager.Object.WorldPosition.X + x;
        var ease = RandomSource.Shared.Next(0, 2) == 0 ? Ease.OutBack : Ease.OutExponential;
        for (var time = 0f; time < duration && held.IsAlive(); time += Clock.FrameTime)
        {
            held.Object.WorldPosition = held.Object.WorldPosition with { X = float.Lerp(from, to, ease.At(time / duration)) };
            yield return null;
        }
        if (!held.IsAlive())
            yield break;
        (held.Object.WorldPosition, held.Object.Angle) = (new Vector2(to, held.Object.WorldPosition.Y), angle);
        yield return Wait.Seconds(rest);
    }
}
