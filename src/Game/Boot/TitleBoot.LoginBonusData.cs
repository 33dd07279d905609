using Orvel.Messages;

namespace Orvel.Game;

public partial class TitleBoot
{
    /// <summary>The login bonuses that the login bonus screen has yet to show.</summary>
    public static List<LoginBonusItem> LoginBonusData { get; } = [];
}
