namespace Orvel.OutGame;

/// <summary>Leaves only light and dark.</summary>
public sealed class GrayscaleForPipeline() : ColorMatrixEffect(
[
    0.299f, 0.587f, 0.114f, 0, 0,
    0.299f, 0.587f, 0.114f, 0, 0,
    0.299f, 0.587f, 0.114f, 0, 0,
    0, 0, 0, 1, 0,
]);
