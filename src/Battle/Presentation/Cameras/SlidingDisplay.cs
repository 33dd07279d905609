using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A display that leaves the picture for an attack. Its clips are called UI_NAME_Out and UI_NAME_In.</summary>
[Serializable]
public sealed class SlidingDisplay
{
    public string Name = "";
    public ClipPlayer Player = null!;

    /// <summary>Whether it is out while the battle begins.</summary>
    public bool IsOutAtStart;

    /// <summary>Whether it comes back although the last wave has fallen.</summary>
    public bool ReturnsAtEnd;

    /// <summary>Lies where damage is shown, and lets that be read first.</summary>
    public bool WaitsForDamage;

    /// <summary>It comes back as soon as nothing is in its way.</summary>
    public bool IsExpected { get; set; }

    private bool _isOut;

    public bool IsComing => Player.IsPlayingClip(In);

    private string In => $"UI_{Name}_In";

    public void SlideOut(bool atOnce = false)
    {
        IsExpected = false;
        if (_isOut)
            return;
        _isOut = true;
        Player.Play($"UI_{Name}_Out");
        if (atOnce)
            Player.Finish();
    }

    public void SlideIn()
    {
        _isOut = false;
        Player.Play(In);
    }
}
