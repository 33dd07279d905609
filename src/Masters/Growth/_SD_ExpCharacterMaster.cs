namespace Orvel.Masters;

/// <summary>A level of characters.</summary>
public class _SD_ExpCharacterMaster : ExpLevel;
