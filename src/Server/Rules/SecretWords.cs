/*
 * Redeems a typed word: it is looked up among the content's words, checked against those the
 * account has used, then against the period of its event, and only then noted and rewarded. Each
 * failed check answers with its own code and no reward, so a used word whose event is over still
 * gives Used.
 */
using System.Text;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>Words that bring a reward once.</summary>
static class SecretWords
{
    private const int Right = 1;
    private const int Over = 2;
    private const int Unknown = 3;
    private const int Used = 4;

    public static SecretWordResult Try(Account account, SecretWordRequest request)
    {
        var word = Normalize(request.secret_word);
        if (Array.Find(account.Content.SecretWords, known => Normalize(known.Word) == word) is not { } found)
            return new SecretWordResult(Unknown, []);
        if (account.Diary.Words.Contains(found.Word))
            return new SecretWordResult(Used, []);
        if (account.Masters.Table<_SD_SecretWordEventMaster>().Find(found.Event) is not { } period
            || !MasterTables.IsSecretWordEventOpen(period, account.Now))
            return new SecretWordResult(Over, []);
        // Kept in the content's spelling, so the same word typed in another width is recognised as
        // used.
        account.Diary.Words.Add(found.Word);
        return new SecretWordResult(Right, account.Grant(found.Rewards));
    }

    /// <summary>Full and half width are the same to a player.</summary>
    private static string Normalize(string word) => word.Trim().Normalize(NormalizationForm.FormKC);
}
