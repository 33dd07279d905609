using Orvel.Engine;

namespace Orvel.Game;

public sealed class SpriteAtlasHandler(string path) : AssetHandler<SpriteAtlas>(path)
{
    public SpriteAtlas? SpriteAtlas => Asset;

    /// <summary>The sprites that were taken out of the atlas, which go with it.</summary>
    internal HashSet<string> LoadSpriteFilePathList { get; } = [];
}
