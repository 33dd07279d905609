namespace Orvel.Game;

public static partial class DefineEtc
{
    /// <summary>How many characters each player of a battle brings.</summary>
    public enum FORMASION_NUM
    {
        SORO_GAME = 6,
        MLUTH_DUO_GAME = 3,
        MLUTH_TRIO_GAME = 2,
        SOLO_AND_MATCH = 6,
    }
}
