namespace Orvel.Messages;

/// <summary>The points an accepted present has granted; no message carries it.</summary>
public sealed record AcceptedPresentPoints(
    int charged_point,
    int free_point,
    int fareplay_point,
    int material_point,
    int friend_point,
    int season_point) : Message;
