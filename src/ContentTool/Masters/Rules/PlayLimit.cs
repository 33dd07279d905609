using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>How often a quest or an area may be played.</summary>
internal static class PlayLimit
{
    public const int None = 1;
    public const int Daily = 3;
}
