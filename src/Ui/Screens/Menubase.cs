namespace Orvel.Game;

/// <summary>A screen that fills the space between header and footer.</summary>
public class Menubase : ScreenBase
{
    /// <summary>The window is back.</summary>
    public virtual void OnResume()
    {
    }

    /// <summary>The window was minimised.</summary>
    public virtual void OnPause()
    {
    }
}
