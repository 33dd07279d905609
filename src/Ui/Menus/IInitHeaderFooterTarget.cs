namespace Orvel.Game;

/// <summary>A screen that knows how everything round it looks.</summary>
public interface IInitHeaderFooterTarget
{
    InitMenuData HeaderFooterSetting { get; }
}
