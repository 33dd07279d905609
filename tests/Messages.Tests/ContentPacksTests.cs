/*
 * Checks how the files of a folder are described, packed and read back. ContentPacks.Of describes
 * the packs, Write builds one from its description and Read opens it; Write gives null once the
 * files no longer match. Each test has its own temporary folder, which Dispose deletes.
 */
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
        // The new text is as long as the old, so the size alone would not reveal the change.
        File.WriteAllText(file, "new");
        Assert.Null(ContentPacks.Write(_folder, pack));
        File.Delete(file);
        Assert.Null(ContentPacks.Write(_folder, pack));
    }

    /// <summary>Who has fetched a land for its battle must not find it missing halfway.</summary>
    [Fact]
    public void A_land_travels_with_its_pictures_out_of_focus()
    {
        var lands = Directory.CreateDirectory(Path.Combine(_folder, "art", "backgrounds")).FullName;
        foreach (var page in (string[])["land_1-0A.pixels", "land_1@meadow-0B.pixels", "land_2-0C.pixels"])
            File.WriteAllText(Path.Combine(lands, page), page);
        // assetNames holds one entry more than there are pictures, hence the 1 taken off: land_1
        // and land_1@meadow share a pack and count 2.
        Assert.Equal([("lands/1", 2), ("lands/2", 1)], ContentPacks.Of(_folder, "1").assetBundles.Select(static x => (x.bundleName, x.assetNames.Length - 1)));
    }
}
