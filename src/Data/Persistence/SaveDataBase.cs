using MessagePack;

namespace Orvel.Game;

/// <summary>What the game keeps on the device in a file of its own.</summary>
[MessagePackObject]
public class SaveDataBase;
