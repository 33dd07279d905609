namespace Orvel.Game;

/// <summary>Something whose settings the server keeps up to date.</summary>
public interface IEndPoint
{
    void UpToDate(Dictionary<string, string> dataSource);
}
