using Orvel.Messages;

namespace Orvel.Server.Content;

/// <summary>A word that brings rewards to whoever enters it while its event runs.</summary>
sealed record SecretWord(string Word, int Event, Item[] Rewards);
