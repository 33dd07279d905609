using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The other side's attack: one of its party comes over and strikes, or all of them when they have reached their goal.</summary>
public sealed class MatchAttackFromEnemyEventController : Component
{
    private const float Room = 170;

    private readonly ClipPlayer _eventAnimation = null!;
    private readonly List<Figure> _strikers = [];
    private Action? _land;
    private int _count;

    /// <param name="graphics">Of the party.</param>
    public void SetUp(int[] graphics)
    {
        _count = Math.Min(graphics.Length, _strikers.Count);
        for (var i = 0; i < _count; i++)
            _strikers[i].ShowMiniature(graphics[i]);
    }

    /// <param name="striker">Which of the party comes, if not all do.</param>
    public void Play(int striker, bool isAll, Action onAttackStart)
    {
        EnemyCharacter_AttackStart();
        _land = onAttackStart;
        foreach (var (i, figure) in _strikers.Index())
        {
            figure.Object.IsOn = i < _count && (isAll || i == striker);
            figure.Object.Position = isAll ? new Vector2((i - (_count - 1) / 2f) * Room, 0) : default;
            figure.Play("jump");
        }
        if (!_eventAnimation.Play())
            EnemyCharacter_AttackStart();
    }

    /// <summary>Told by the clip.</summary>
    public void EnemyCharacter_AttackStart()
    {
        _land?.Invoke();
        _land = null;
    }

    /// <summary>Told by the clip a little before, so that weapon and damage arrive together.</summary>
    public void Strike()
    {
        foreach (var figure in _strikers)
            figure.Play("attack", loops: false);
    }

    protected override void OnDisabled() => EnemyCharacter_AttackStart();
}
