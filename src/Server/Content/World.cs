using Orvel.Masters;

namespace Orvel.Server.Content;

/// <summary>What the rules go by besides the players' own state.</summary>
sealed record World(MasterTables Masters, ServerContent Content, Random Dice);
