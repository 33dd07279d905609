namespace Orvel.Server.Content;

/// <summary>What a new account owns.</summary>
/// <param name="Items">How many of each item.</param>
sealed record NewAccountContent(Dictionary<int, int> Items, int Title, PartyMemberContent[] Party);
