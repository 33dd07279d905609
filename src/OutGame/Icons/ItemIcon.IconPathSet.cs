namespace Orvel.OutGame;

public partial class ItemIcon
{
    /// <summary>Where a picture lies: its sprite's name and the path of its atlas.</summary>
    public readonly record struct IconPathSet(string m_Icon, string m_SpriteAtlas);
}
