using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Shows what a camera sees, drawn anew only when somebody says that it has changed. So a light over the whole picture costs
/// nothing while nothing moves.
/// </summary>
public sealed class StillPicture : RawImage
{
    /// <summary>The camera with all that it sees; off as long as the last picture holds.</summary>
    private SceneObject _studio = null!;

    private object? _outdated;

    public void Refresh()
    {
        _studio.IsOn = Object.IsOn = true;
        _outdated = Source!.Picture;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Source = new RenderTarget(Screen.Width, Screen.Height);
        _studio.Below<Camera>(withInactive: true)!.Target = Source;
    }

    protected override void OnFrame()
    {
        if (_studio.IsOn && Source!.Picture is { } picture && picture != _outdated)
            _studio.IsOn = false;
        else if (Source!.IsOutgrown)
            Refresh();
    }

    protected override void OnDestroyed()
    {
        Source?.Dispose();
        base.OnDestroyed();
    }
}
