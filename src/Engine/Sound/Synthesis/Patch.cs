namespace Orvel.Engine;

/// <summary>An instrument, or an effect that plays by itself: then its layers have their own note, start and length.</summary>
/// <param name="Loudness">Of the loudest moment of an effect, in LUFS.</param>
/// <param name="Room">The share of an effect that is heard back from the walls.</param>
internal sealed record Patch(string Name, PatchLayer[] Layers, float Loudness, float Room)
{
    /// <summary>How long an effect sounds, without the room.</summary>
    public float Seconds => Layers.Max(static layer => layer.End);

    /// <summary>The same effect in less time and at the same pitch.</summary>
    public Patch Faster(float speed) => speed == 1 ? this : this with { Layers = [.. Layers.Select(layer => layer.Faster(speed))] };
}
