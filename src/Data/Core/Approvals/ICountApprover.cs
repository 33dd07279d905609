namespace Orvel.Game;

public interface ICountApprover : IApprover
{
    /// <summary>What runs at the moment; nothing else may begin before it is 0 again.</summary>
    int RunCount { get; set; }
}
