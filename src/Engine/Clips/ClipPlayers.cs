namespace Orvel.Engine;

/// <summary>For code whose rules wait for a clip, whether or not there is anything to play it.</summary>
public static class ClipPlayers
{
    /// <summary>Plays a clip; without a player its events that rules hang on reach the component at their usual times.</summary>
    public static void PlaySurely(this ClipPlayer? player, string name, Component receiver)
    {
        if (player.IsAlive())
            player.Play(name);
        else if (ClipSchedules.Find(name) is { } schedule)
            _ = new ClipRun(receiver.Object, null, schedule, null);
    }
}
