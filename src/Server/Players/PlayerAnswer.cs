using Orvel.Messages;

namespace Orvel.Server.Players;

/// <summary>Answers "/getPlayer". The stored documents have the form of the answer, so their texts are only put together.</summary>
static class PlayerAnswer
{
    public static byte[] Write(Account account, GetPlayerRequest asked)
    {
        var documents = new List<byte[]>();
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
        return Join(documents);

        void Add<T>(bool isAsked, Section<T> section) where T : class, new()
        {
            if (isAsked)
                documents.Add(account.Documents.Text(section));
        }
    }

    /// <summary>One object with the keys of all: a comma takes the place of the braces between them.</summary>
    private static byte[] Join(List<byte[]> documents)
    {
        if (documents.Count == 0)
            return "{}"u8.ToArray();
        var answer = new byte[documents.Sum(document => document.Length - 1) + 1];
        var end = 0;
        foreach (var document in documents)
        {
            document.AsSpan(..^1).CopyTo(answer.AsSpan(end));
            answer[end] = (byte)',';
            end += document.Length - 1;
        }
        answer[0] = (byte)'{';
        answer[end] = (byte)'}';
        return answer;
    }
}
