namespace Orvel.OutGame;

/// <summary>With one more for the sum.</summary>
public interface IStatus_AddTotal<T> : IStatus<T>
{
    T TotalPower { get; set; }
}
