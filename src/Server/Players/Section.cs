using Orvel.Server.Players.Sections;
using Orvel.Server.Storage;

namespace Orvel.Server.Players;

/// <summary>
/// The documents of an account. All but the diary are what "/getPlayer" answers, under the names by which it is asked for them.
/// </summary>
static class Section
{
    public static readonly Section<ProfileSection> Player = new("player", StateContext.Default.ProfileSection);
    public static readonly Section<ShopSection> Shop = new("shop", StateContext.Default.ShopSection);
    public static readonly Section<ItemSection> Item = new("item", StateContext.Default.ItemSection);
    public static readonly Section<CharacterSection> Character = new("character", StateContext.Default.CharacterSection);
    public static readonly Section<FormationSection> Formation = new("formation", StateContext.Default.FormationSection);
    public static readonly Section<QuestSection> QuestStatus = new("quest_status", StateContext.Default.QuestSection);
    public static readonly Section<GachaSection> Gacha = new("gacha", StateContext.Default.GachaSection);
    public static readonly Section<MissionSection> Mission = new("mission", StateContext.Default.MissionSection);
    public static readonly Section<EventSection> Events = new("events", StateContext.Default.EventSection);
    public static readonly Section<MatchSection> Matches = new("matches", StateContext.Default.MatchSection);
    public static readonly Section<InviteSection> Invite = new("invite", StateContext.Default.InviteSection);
    public static readonly Section<CrystalSection> Crystal = new("crystal", StateContext.Default.CrystalSection);
    public static readonly Section<DiarySection> Diary = new("diary", StateContext.Default.DiarySection);

    /// <summary>An account has all of them from its beginning, the empty ones too. <see cref="Schema"/> gives a later one to the others.</summary>
    public static void BeginAll(Documents documents)
    {
        documents.Begin(Player);
        documents.Begin(Shop);
        documents.Begin(Item);
        documents.Begin(Character);
        documents.Begin(Formation);
        documents.Begin(QuestStatus);
        documents.Begin(Gacha);
        documents.Begin(Mission);
        documents.Begin(Events);
        documents.Begin(Matches);
        documents.Begin(Invite);
        documents.Begin(Crystal);
        documents.Begin(Diary);
    }
}
