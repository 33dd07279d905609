namespace Orvel.Masters;

/// <summary>Takes in the text of one master table.</summary>
public interface IMasterTableLoader
{
    void LoadJson(string json);
}
