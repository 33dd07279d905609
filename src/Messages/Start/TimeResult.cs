namespace Orvel.Messages;

/// <summary>The server's time.</summary>
/// <param name="time">Unix seconds.</param>
/// <param name="mode">2 a personal clock, 3 a clock set for everyone, else the real time.</param>
public sealed record TimeResult(int time, int mode) : Message;
