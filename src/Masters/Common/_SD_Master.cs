namespace Orvel.Masters;

/// <summary>An entry of the list of master tables.</summary>
public class _SD_Master
{
    public string name;
    public string path;
    public int size;
}
