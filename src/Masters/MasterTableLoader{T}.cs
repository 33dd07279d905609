/*
 * Parses a table's JSON text and hands the rows to a callback. If reading throws, the callback
 * does not run and the rows loaded before stay.
 */
using System.Text;

namespace Orvel.Masters;

public sealed class MasterTableLoader<T>(Action<T[]>? loaded) : IMasterTableLoader where T : class
{
    public void LoadJson(string json)
    {
        // This info serves only to read, so it has no key or order; the callback from CreateLoader
        // applies those.
        var rows = new MasterTableInfo<T>().Read(Encoding.UTF8.GetBytes(json));
        loaded?.Invoke(rows);
    }
}
