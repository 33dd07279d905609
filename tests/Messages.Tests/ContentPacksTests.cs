namespace Orvel.Messages.Tests;

public sealed class ContentPacksTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-packs-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>Nobody may get it under the hash of what was there before.</summary>
    [Fact]
    public void What_has_changed_since_it_was_described_is_not_packed()
    {
        var file = Path.Combine(Directory.CreateDirectory(Path.Combine(_folder, "sounds")).FullName, "a.acb");
        File.WriteAllText(file, "old");
        var pack = Assert.Single(ContentPacks.Of(_folder, "1").assetBundles);
        Assert.Equal("old"u8, Assert.Single(ContentPacks.Read(ContentPacks.Write(_folder, pack)!, pack)).Content);
        File.WriteAllText(file, "new");
        Assert.Null(ContentPacks.Write(_folder, pack));
        File.Delete(file);
        Assert.Null(ContentPacks.Write(_folder, pack));
    }
}
