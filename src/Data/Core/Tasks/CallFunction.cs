namespace Orvel.Game;

/// <summary>How a long piece of work has ended.</summary>
public sealed class CallFunction
{
    public bool error;

    /// <summary>What to show the player after a failure.</summary>
    public string e_msg = "";
}
