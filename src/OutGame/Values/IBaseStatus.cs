namespace Orvel.OutGame;

/// <summary>Whatever adds to the strength of a party.</summary>
public interface IBaseStatus
{
    Status Status { get; }
}
