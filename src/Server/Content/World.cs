using Orvel.Masters;

namespace Orvel.Server.Content;

/// <summary>What the rules go by besides the players' own state.</summary>
sealed record World(MasterTables Masters, ServerContent Content, Random Dice)
{
    public static World Load(string contentFolder)
    {
        var masters = new MasterTables();
        masters.LoadFolder(Path.Combine(contentFolder, "masters"));
        return new World(masters, ServerContent.BuiltIn, Random.Shared);
    }
}
