using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Keeps what Skia needs to draw a picture on triangles, for as long as the picture lives.</summary>
internal sealed class TextureShaders
{
    private static readonly SKSamplingOptions Linear = new(SKFilterMode.Linear);

    private readonly Dictionary<SKImage, SKShader> _shaders = [];
    private readonly List<SKImage> _gone = [];

    public SKShader For(SKImage image)
    {
        if (!_shaders.TryGetValue(image, out var shader))
            _shaders[image] = shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Linear);
        return shader;
    }

    public void ForgetGone()
    {
        foreach (var image in _shaders.Keys)
            if (image.Handle == 0)
                _gone.Add(image);
        foreach (var image in _gone)
            if (_shaders.Remove(image, out var shader))
                shader.Dispose();
        _gone.Clear();
    }
}
