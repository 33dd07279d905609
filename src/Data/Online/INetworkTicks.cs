namespace Orvel.Game;

/// <summary>A component that tells its copies on other machines something in every frame.</summary>
public interface INetworkTicks
{
    /// <summary>Asked on the owner's copy, while others are there to read it.</summary>
    object[] WriteTick();

    /// <param name="sentAt">By the time of the server, in milliseconds.</param>
    void ReadTick(object[] values, int sentAt);
}
