using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Keeps what Skia needs to draw a picture on triangles, for as long as the picture lives.</summary>
internal sealed class TextureShaders
{
    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear), Reduced = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    private readonly Dictionary<(SKImage Image, bool IsReduced), SKShader> _shaders = [];
    private readonly List<(SKImage, bool)> _gone = [];

    /// <param name="isReduced">Whether the picture is drawn so small that single pixels would be skipped: that costs more.</param>
    public SKShader For(SKImage image, bool isReduced)
    {
        if (!_shaders.TryGetValue((image, isReduced), out var shader))
            _shaders[(image, isReduced)] = shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, isReduced ? Reduced : Linear);
        return shader;
    }

    public void ForgetGone()
    {
        foreach (var key in _shaders.Keys)
            if (key.Image.Handle == 0)
                _gone.Add(key);
        foreach (var key in _gone)
            if (_shaders.Remove(key, out var shader))
                shader.Dispose();
        _gone.Clear();
    }
}
