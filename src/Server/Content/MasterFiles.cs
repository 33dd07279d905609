using System.Collections.Frozen;
using System.Security.Cryptography;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Server.Content;

/// <summary>The master tables as files for the clients. They are encoded while the server is already listening.</summary>
sealed class MasterFiles
{
    private const string Folder = "masters/";

    private readonly Task<FrozenDictionary<string, byte[]>> _files;
    private readonly (string Name, string Path)[] _tables;

    public MasterFiles(string contentFolder)
    {
        var tables = MasterTableList.All
            .AsParallel().AsOrdered()
            .Select(table => Read(Path.Combine(contentFolder, "masters", table.Name + ".json"), table.Name))
            .ToArray();
        _tables = [.. tables.Select(table => (table.Name, table.Path))];
        Version = VersionOf(tables.Select(table => table.Path));
        _files = Task.Run(() => tables.AsParallel().ToDictionary(table => table.Path, table => MasterTableFile.Encode(table.Json)).ToFrozenDictionary());
    }

    /// <summary>Above 0; differs whenever any table does.</summary>
    public int Version { get; }

    public MastersResult List() => new([.. _tables.Select(table => new Master(table.Name, table.Path, _files.Result[table.Path].Length))]);

    public byte[]? Find(string path) => _files.Result.GetValueOrDefault(path);

    /// <summary>The path of a file changes with its content, so clients fetch only what is new.</summary>
    private static (string Name, string Path, byte[] Json) Read(string file, string name)
    {
        var json = File.ReadAllBytes(file);
        return (name, $"{Folder}{name}-{Convert.ToHexStringLower(SHA256.HashData(json))[..16]}", json);
    }

    private static int VersionOf(IEnumerable<string> paths)
    {
        var hash = SHA256.HashData([.. paths.SelectMany(System.Text.Encoding.UTF8.GetBytes)]);
        return Math.Max(1, BitConverter.ToInt32(hash) & int.MaxValue);
    }
}
