using System.Text.Json;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Server.Content;

/// <summary>The content that only the server knows: the file "server.json", which is built into the program.</summary>
/// <param name="TermsVersion">Everybody agrees anew once it differs from the one that he has agreed to.</param>
/// <param name="GachaOdds">The chance of each rarity from 1 on, in per cent.</param>
/// <param name="SoulsForDuplicate">What a character that the player already has brings, by its first rarity from 1 on.</param>
/// <param name="PiecesForSpareDuplicateSoul">What each of these souls becomes once the character needs no more of them.</param>
/// <param name="FirstContactReward">For each player beside whom one wins a co-op battle for the first time.</param>
sealed record ServerContent(
    int TermsVersion,
    NewAccountContent NewAccount,
    StaminaContent Stamina,
    int[] GachaOdds,
    int MileagePerCard,
    int[] SoulsForDuplicate,
    int PiecesForSpareDuplicateSoul,
    Item FirstContactReward,
    _SD_SubSlotLotteryMaster[] SubSlotLotteries,
    SecretWord[] SecretWords,
    ComputerPlayer[] ComputerPlayers,
    Rival[] Rivals)
{
    public static ServerContent BuiltIn { get; } = Load();

    private static ServerContent Load()
    {
        using var file = typeof(ServerContent).Assembly.GetManifestResourceStream("server.json")!;
        return JsonSerializer.Deserialize(file, ServerContentContext.Default.ServerContent)!;
    }
}
