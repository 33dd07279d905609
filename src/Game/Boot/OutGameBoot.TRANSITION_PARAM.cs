namespace Orvel.Game;

public partial class OutGameBoot
{
    /// <summary>What the scene before has handed over; none lets the out-game scene choose its first screen itself.</summary>
    public static TransitionParam? TRANSITION_PARAM { get; set; }
}
