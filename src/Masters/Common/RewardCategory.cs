namespace Orvel.Masters;

/// <summary>The kinds of thing that a reward or a shop can give.</summary>
public class RewardCategory
{
    public const int ITEM = 1;
    public const int EQUIPMENT = 2;
    public const int CHAR = 3;
    public const int CHAR_SOUL = 4;
    public const int PLAYER_TITLE = 5;
    public const int TROPHY = 6;
}
