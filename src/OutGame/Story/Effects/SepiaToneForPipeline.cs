namespace Orvel.OutGame;

/// <summary>As on an old photograph.</summary>
public sealed class SepiaToneForPipeline() : ColorMatrixEffect(
[
    0.315f, 0.617f, 0.128f, 0, 0,
    0.280f, 0.549f, 0.111f, 0, 0,
    0.222f, 0.436f, 0.092f, 0, 0,
    0, 0, 0, 1, 0,
]);
