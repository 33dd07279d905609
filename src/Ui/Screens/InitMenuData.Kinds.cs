namespace Orvel.Game;

public partial class InitMenuData
{
    /// <summary>What lies between background and screen.</summary>
    public enum TYPE_BGMASK
    {
        NONE = 0,
        WHITE = 1,
        BLACK = 2,
    }

    /// <summary>The tab that is shown as chosen.</summary>
    public enum ACTIVE_FOOTER_MENU
    {
        NONE = 0,
        FORMATION = 1,
        BUILDUP = 2,
        HOME = 3,
        SHOP = 4,
        GACHA = 5,
    }
}
