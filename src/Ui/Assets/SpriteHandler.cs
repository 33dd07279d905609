/*
 * Gives the loaded asset of a single-picture handle a typed name, null included.
 */
using Orvel.Engine;

namespace Orvel.Game;

public sealed class SpriteHandler(string path) : AssetHandler<Sprite>(path)
{
    public Sprite? Sprite => Asset;
}
