namespace Orvel.Game;

/// <summary>As on an old photograph.</summary>
public sealed class SepiaToneForPipeline() : ColorMatrixEffect(
[
    0.393f, 0.769f, 0.189f, 0, 0,
    0.349f, 0.686f, 0.168f, 0, 0,
    0.272f, 0.534f, 0.131f, 0, 0,
    0, 0, 0, 1, 0,
]);
