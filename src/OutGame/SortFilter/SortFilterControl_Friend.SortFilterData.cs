using MessagePack;
using Orvel.Game;

namespace Orvel.OutGame;

public partial class SortFilterControl_Friend
{
    /// <summary>The order of the friends; nothing keeps it.</summary>
    [MessagePackObject(keyAsPropertyName: true)]
    public sealed partial class SortFilterData : SaveDataBase
    {
        public bool isUp { get; set; } = true;
    }
}
