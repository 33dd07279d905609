namespace Orvel.Masters;

/// <summary>A rank of players.</summary>
public class _SD_ExpPlayerMaster : ExpLevel;
