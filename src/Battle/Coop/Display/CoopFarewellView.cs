using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Tells in passing who has left, and that the computer plays on for him. Whoever goes meanwhile is named with him.</summary>
public sealed class CoopFarewellView : Component, IForShow
{
    private readonly Entrance _plate = null!;
    private readonly Label _words = null!;
    private readonly List<string> _names = [];
    private float _timeLeft;

    /// <summary>Something else is to be seen; it makes way, and comes back with the time that it has left.</summary>
    public bool IsHeld { get; set; } = true;

    public void Tell(CoopPlayerData gone)
    {
        _names.Add(gone.name.AsPlain());
        _words.Text = DefineTexts.PLAYERLEAVEWINDOW_MAINMASSAGE(string.Join("”と\n”", _names), "コンピュータ");
        _timeLeft = ReadingTime.Of(_words.Text);
    }

    protected override void OnFrame()
    {
        if (!IsHeld && (_timeLeft -= Clock.RealFrameTime) <= 0)
            _names.Clear();
        _plate.Show(!IsHeld && _names.Count > 0);
    }
}
