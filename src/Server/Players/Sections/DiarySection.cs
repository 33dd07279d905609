using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>What the server remembers of a player and never sends as it stands.</summary>
sealed class DiarySection
{
    public Rows<int, LoginBonusProgress> LoginBonuses { get; set; } = new(bonus => bonus.Id);

    /// <summary>The most points that the player has ever had in rank matches.</summary>
    public int HighestRankPoints { get; set; }

    /// <summary>When the player last played a friend match with whom, by the other's id.</summary>
    public Dictionary<long, long> FriendMatches { get; set; } = [];

    /// <summary>Everybody beside whom the player has won a co-op battle.</summary>
    public HashSet<long> Companions { get; set; } = [];

    /// <summary>Whom the player follows; who has deleted his account since counts for nothing.</summary>
    public HashSet<long> Followed { get; set; } = [];

    /// <summary>The secret words the player has entered.</summary>
    public HashSet<string> Words { get; set; } = [];

    /// <summary>Players who have accepted an invitation since the last visit to the home screen, and what that brought.</summary>
    public long NewGuests { get; set; }

    public List<Item> NewGuestRewards { get; set; } = [];

    /// <summary>What the last answer has told of them. It may have been lost, as long as the game has made no other call.</summary>
    public HomeInviteResult? ToldGuests { get; set; }

    /// <summary>The same of login bonuses.</summary>
    public List<LoginBonusItem> ToldBonuses { get; set; } = [];
}
