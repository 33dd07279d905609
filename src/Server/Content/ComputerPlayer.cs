namespace Orvel.Server.Content;

/// <summary>Somebody who plays where a person is missing.</summary>
/// <param name="Party">Six characters.</param>
sealed record ComputerPlayer(string Name, int Title, int[] Party);
