using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Lets an image come and go in a wave.</summary>
public class BlinkImage : Component
{
    private const float RadiansPerSecond = 5;

    protected float speed = 1;

    private Image? _image;
    private float _time;

    protected override void OnFirstFrame() => _image = Object.Get<Image>();

    protected override void OnFrame()
    {
        if (_image != null)
            _image.Color = GetAlphaColor(_image.Color);
    }

    /// <summary>The colour as visible as the wave is high by now; each call takes it a frame further.</summary>
    public Color GetAlphaColor(Color color)
    {
        _time += Clock.FrameTime * RadiansPerSecond * speed;
        return color with { A = MathF.Sin(_time) * 0.5f + 0.5f };
    }
}
