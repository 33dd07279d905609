using Orvel.OutGame;

namespace Orvel.Game;

public partial class ItemIcon
{
    public sealed partial class ItemIconData : IBaseStatus
    {
        public Status Status => new(hp, atk, ta);
    }
}
