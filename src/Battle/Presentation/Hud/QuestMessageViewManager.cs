using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A few words over the field, which the player may skip.</summary>
public sealed class QuestMessageViewManager : Component, IForShow
{
    private const string In = "UI_QuestStartMessage_Start", Out = "UI_QuestStartMessage_End";
    private const float MillisecondsPerSecond = 1000;

    private readonly Label _text = null!;
    private readonly ClipPlayer _clips = null!;
    private float _seconds;
    private bool _isSkipped;

    /// <summary>From the first moment of its coming to the last of its going.</summary>
    public bool IsShowingMessage => Object.IsOn;

    public void SetMessage(string text, int milliseconds) => (_text.Text, _seconds) = (text, milliseconds / MillisecondsPerSecond);

    public async Task ShowMessage()
    {
        Object.IsOn = true;
        try
        {
            _clips.Play(In);
            await _clips.WaitForEnd();
            _isSkipped = false;
            var end = Clock.Time + _seconds;
            await Delay.Until(() => _isSkipped || Clock.Time >= end, EndToken);
            _clips.Play(Out);
            await _clips.WaitForEnd();
        }
        finally { Object.IsOn = false; }
    }

    /// <summary>Lets the message go; while it is still coming, it stays.</summary>
    public void SkipMessage() => _isSkipped = true;
}
