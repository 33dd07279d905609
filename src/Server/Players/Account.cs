/*
 * Gives the rules typed access to one player's stored state, with the time, tables and dice of the
 * transaction they run in. Each property opens its document through Documents, which parses it at
 * first use and hands out the same object afterwards, so a change made through one property shows
 * in the others of that document. Nothing is saved here: Documents.Changed compares the text of
 * each opened document with the stored one and yields those that differ.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Rooms;
using Orvel.Server.Content;
using Orvel.Server.Players.Sections;

namespace Orvel.Server.Players;

/// <summary>
/// One player's account, open for the length of a transaction. What is changed here is kept when the transaction ends well.
/// </summary>
sealed class Account(long id, Documents documents, Transaction transaction)
{
    public long Id { get; } = id;
    public Documents Documents { get; } = documents;
    public Transaction Transaction { get; } = transaction;

    /// <summary>
    /// Comes from the transaction and not from the clock, so every account opened in it goes by the
    /// same moment.
    /// </summary>
    public Moment Now => Transaction.Now;
    public MasterTables Masters => Transaction.World.Masters;
    public ServerContent Content => Transaction.World.Content;
    public Random Dice => Transaction.World.Dice;

    /// <summary>
    /// Needs a player in the profile: in a new account Player is null until it is set, and this
    /// throws.
    /// </summary>
    public PlayerIdentity Identity => new(Id, Player.player_key);
    public Player Player { get => Profile.player; set => Profile.player = value; }
    public PlayerStamina Stamina { get => Profile.player_stamina; set => Profile.player_stamina = value; }
    public PlayerClub Club { get => Profile.player_club; set => Profile.player_club = value; }
    public PlayerStatistics Statistics { get => Profile.player_statistics; set => Profile.player_statistics = value; }
    public Rows<int, PlayerTitle> Titles => Profile.player_titles;

    public Rows<int, PlayerItem> Items => Documents.Open(Section.Item).items;
    public Rows<long, PlayerCharacter> Characters => Documents.Open(Section.Character).characters;
    public Rows<long, PlayerEquipment> Equipments => Documents.Open(Section.Character).equipments;
    public Rows<long, PlayerFormation> Formations => Documents.Open(Section.Formation).formations;
    public Rows<int, PlayerCrystal> Crystals => Documents.Open(Section.Crystal).player_crystals;
    public Rows<int, PlayerMissionStatus> Missions => Documents.Open(Section.Mission).player_missions;

    public QuestSection Quests => Documents.Open(Section.QuestStatus);
    public GachaSection Gachas => Documents.Open(Section.Gacha);
    public ShopSection Shops => Documents.Open(Section.Shop);
    public EventSection Events => Documents.Open(Section.Events);
    public DiarySection Diary => Documents.Open(Section.Diary);

    public int RankPoints
    {
        get => Documents.Open(Section.Matches).player_rank_match.point;
        // Puts a whole new record in place of the old one, built from the points alone.
        set => Documents.Open(Section.Matches).player_rank_match = new PlayerRankMatch(value);
    }

    public PlayerInvite Invite
    {
        // Null in a new account until the setter has run, as the section begins without an
        // invitation.
        get => Documents.Open(Section.Invite).player_invite;
        set => Documents.Open(Section.Invite).player_invite = value;
    }

    private ProfileSection Profile => Documents.Open(Section.Player);
}
