namespace Orvel.Game.Tests.Battle;

/// <summary>How somebody plays.</summary>
/// <param name="Care">The share of blocks that are turned and placed with a look at the structure and the wind.</param>
/// <param name="Daring">How much height counts against a firm stand.</param>
/// <param name="Slip">Meters by which the hand misses the place at most.</param>
/// <param name="UsesSkills">The share of turns in which skills are used as soon as they are ready.</param>
/// <param name="WaitsForDark">Lets lightning pass before a block is dropped.</param>
/// <param name="Aims">Taps the enemy that would strike first.</param>
internal sealed record PlayerManner(float Care, float Daring, float Slip, float UsesSkills, bool WaitsForDark, bool Aims)
{
    public static readonly PlayerManner Careless = new(0, 0, 0.5f, 0.5f, WaitsForDark: false, Aims: false);
    public static readonly PlayerManner Normal = new(1, 0.2f, 0.2f, 1, WaitsForDark: true, Aims: false);
    public static readonly PlayerManner Good = new(1, 1, 0.08f, 1, WaitsForDark: true, Aims: true);
}
