using System.Text;

namespace Orvel.Masters;

public sealed class MasterTableLoader<T>(Action<T[]>? loaded) : IMasterTableLoader
{
    public void LoadJson(string json)
    {
        var rows = MasterTableJson.Read<T>(Encoding.UTF8.GetBytes(json));
        loaded?.Invoke(rows);
    }
}
