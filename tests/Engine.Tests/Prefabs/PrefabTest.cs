using SkiaSharp;

namespace Orvel.Engine.Tests;

/// <summary>Prefabs, clips and data that a test writes itself, and two sprites of 100 × 40.</summary>
public abstract class PrefabTest : EngineTest
{
    protected PrefabTest()
    {
        Resources.Texts = new TextArchive();
        Resources.Sprites = new SpriteStore(
            new[] { "white", "star_gold" }.Select(name => new Sprite { Name = name, Page = new SpritePage(name), Source = default, Size = new SKSize(100, 40) }), []);
    }

    /// <summary>Writes a file; the first part of its key is its name.</summary>
    protected static void Write(string key, string text) => Resources.Texts.Add(key, key, text);

    protected static Prefab Read(string text)
    {
        Write("Test.prefab", text);
        Resources.ReleaseUnused();
        return Prefab.Load("Test");
    }
}
