namespace Orvel.Engine;

/// <summary>A written note; Start and Length are in beats.</summary>
internal sealed record ScoredNote(Track Track, double Start, int Pitch, float Strength)
{
    public double Length { get; set; }
}
