namespace Orvel.OutGame;

/// <summary>Turns light into dark and dark into light.</summary>
public sealed class NegaPosiForPipeline() : ColorMatrixEffect(
[
    -1, 0, 0, 0, 1,
    0, -1, 0, 0, 1,
    0, 0, -1, 0, 1,
    0, 0, 0, 1, 0,
]);
