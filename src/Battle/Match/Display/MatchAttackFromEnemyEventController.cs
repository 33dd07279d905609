using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The other side's attack flies to one's own party.</summary>
public sealed class MatchAttackFromEnemyEventController : Component
{
    private readonly ClipPlayer _eventAnimation = null!;
    private Action? _land;

    public void Play(Action onAttackStart)
    {
        EnemyCharacter_AttackStart();
        _land = onAttackStart;
        if (!_eventAnimation.Play())
            EnemyCharacter_AttackStart();
    }

    /// <summary>Told by the clip.</summary>
    public void EnemyCharacter_AttackStart()
    {
        _land?.Invoke();
        _land = null;
    }

    protected override void OnDisabled() => EnemyCharacter_AttackStart();
}
