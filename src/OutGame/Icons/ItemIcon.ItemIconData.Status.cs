/*
 * Builds a Status from the record's current hp, atk and ta.
 */
namespace Orvel.OutGame;

public partial class ItemIcon
{
    public sealed partial class ItemIconData : IBaseStatus
    {
        public Status Status => new(hp, atk, ta);
    }
}
