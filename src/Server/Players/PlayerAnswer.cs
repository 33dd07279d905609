using Orvel.Messages;

namespace Orvel.Server.Players;

/// <summary>Answers "/getPlayer". The stored documents have the form of the answer, so their texts are only put together.</summary>
static class PlayerAnswer
{
    public static byte[] Write(Account account, GetPlayerRequest asked)
    {
        using var answer = new MemoryStream();
        Add(asked.player, Section.Player);
        Add(asked.shop, Section.Shop);
        Add(asked.item, Section.Item);
        Add(asked.character, Section.Character);
        Add(asked.formation, Section.Formation);
        Add(asked.quest_status, Section.QuestStatus);
        Add(asked.gacha, Section.Gacha);
        Add(asked.mission, Section.Mission);
        Add(asked.events, Section.Events);
        Add(asked.matches, Section.Matches);
        Add(asked.invite, Section.Invite);
        Add(asked.crystal, Section.Crystal);
        answer.Write(answer.Length == 0 ? "{}"u8 : "}"u8);
        return answer.ToArray();

        void Add<T>(bool isAsked, Section<T> section) where T : class, new()
        {
            if (!isAsked)
                return;
            ReadOnlySpan<byte> document = account.Documents.Text(section);
            answer.Write(answer.Length == 0 ? "{"u8 : ","u8);
            answer.Write(document[1..^1]);
        }
    }
}
