/*
 * Reads the master tables as JSON, names each file after its content and offers the encoded files
 * to clients. The constructor reads all tables and derives Version from the file names; encoding
 * waits until List or Find first needs it. List announces the names that Find later accepts.
 */
using System.Security.Cryptography;
using System.Text;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Server.Content;

/// <summary>The master tables as files for the clients.</summary>
sealed class MasterFiles
{
    private readonly Lazy<Dictionary<string, byte[]>> _files;
    private readonly (string Name, string File)[] _tables;

    public MasterFiles(string contentFolder)
    {
        // Without ToArray, each of the uses below would read the files from the disk again.
        var tables = MasterTableList.All.Select(table => Read(contentFolder, table.Name)).ToArray();
        _tables = [.. tables.Select(table => (table.Name, table.File))];
        Version = VersionOf(tables.Select(table => table.File));
        _files = new Lazy<Dictionary<string, byte[]>>(() => tables.ToDictionary(table => table.File, table => MasterTableFile.Encode(table.Json)));
    }

    /// <summary>Above 0; differs whenever any table does.</summary>
    public int Version { get; }

    public MastersResult List() => new([.. _tables.Select(table => new Master(table.Name, "masters/" + table.File, _files.Value[table.File].Length))]);

    public byte[]? Find(string file) => _files.Value.GetValueOrDefault(file);

    /// <summary>The name of a file changes with its content, so clients fetch only what is new.</summary>
    private static (string Name, string File, byte[] Json) Read(string folder, string name)
    {
        var json = File.ReadAllBytes(Path.Combine(folder, "masters", name + ".json"));
        return (name, MasterTableFile.NameOf(name, json), json);
    }

    private static int VersionOf(IEnumerable<string> files)
    {
        // The names are joined in the order of the table list, so a new order changes the version
        // too.
        var hash = SHA256.HashData([.. files.SelectMany(Encoding.UTF8.GetBytes)]);
        // Clearing the sign bit and lifting 0 to 1 keeps the result positive: -1 gives 2147483647,
        // int.MinValue gives 1.
        return Math.Max(1, BitConverter.ToInt32(hash) & int.MaxValue);
    }
}
