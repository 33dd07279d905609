namespace Orvel.Game;

public interface IPredicateApprover : IApprover
{
    /// <summary>Whether something may begin now.</summary>
    bool Predicate();
}
