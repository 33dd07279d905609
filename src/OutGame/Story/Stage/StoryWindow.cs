using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Where a story tells who says what: the bubble with its names, the face beside it, and texts without a bubble.</summary>
public sealed class StoryWindow : Component
{
    /// <summary>Commas and ends of sentences make a reader pause.</summary>
    private const string Pauses = "、。！？…";

    private const float PauseLetters = 3;

    private Vector2[] _places = [];

    /// <summary>Bubble, names and text together.</summary>
    public Group Speech { get; private set; } = null!;

    /// <summary>Only what is written in it.</summary>
    public Group Words { get; private set; } = null!;

    /// <summary>The plate of those who have no colour of their own.</summary>
    public Sprite PlainPlate { get; private set; } = null!;

    public Image Bubble { get; private set; } = null!;

    /// <summary>The edges of a shout.</summary>
    public Image? BalloonJagged { get; private set; }

    /// <summary>In a small talk the tail, which points to who speaks.</summary>
    public Image? Header { get; private set; }

    /// <summary>What moves together with the bubble, and where it belongs.</summary>
    public List<SceneObject> Moving { get; } = [];

    /// <summary>Plates for up to three who speak together.</summary>
    public List<StoryNamePlate> Names { get; } = [];

    public Label MessageText { get; private set; } = null!;

    /// <summary>Tells that a tap leads on.</summary>
    public Image NextIcon { get; private set; } = null!;

    /// <summary>The face of who speaks from off the stage.</summary>
    public StoryFace? Face { get; private set; }

    public Label? MonologueText { get; private set; }

    public Label? SpeechTitleText { get; private set; }

    /// <summary>Those who speak, as they are written into the log.</summary>
    public string Speakers => string.Join('\u3000', Names.Where(static x => x.Name != "").Select(static x => x.Name));

    /// <summary>A page has begun, whose speaker rows call by this name.</summary>
    public Signal<string> PageBegan { get; } = new();

    /// <summary>A further letter has come; tells how many there are now.</summary>
    public Signal<int> LetterCame { get; } = new();

    /// <summary>Writes a text letter by letter, all at once on a tap, and waits until it has been read.</summary>
    public IEnumerator Write(StoryEngine engine, string speaker, string text, SoundPlayback? voice)
    {
        engine.TakeTap();
        Speech.Alpha = 1;
        NextIcon.Object.IsOn = false;
        (MessageText.Text, MessageText.LettersShown) = (text, 0);
        PageBegan.Raise(speaker);
        for (var letters = 0f; letters < text.Length && !engine.TakeTap();)
        {
            var before = (int)letters;
            letters += engine.MessageSpeed * Clock.FrameTime / (before > 0 && Pauses.Contains(text[before - 1]) ? PauseLetters : 1);
            if ((int)letters > before)
                LetterCame.Raise(MessageText.LettersShown = (int)letters);
            yield return null;
        }
        MessageText.LettersShown = int.MaxValue;
        if (engine.Next is not ChoiceCommand)
        {
            yield return engine.WaitForReader(text.Length, voice);
            CueSoundManagerSystem.Instance.Play(CueSoundManagerSystem.SeGroup, "se_adv_next");
        }
    }

    /// <summary>What somebody has said doesn't stay under the name of the next.</summary>
    public void Clear()
    {
        MessageText.Text = "";
        NextIcon.Object.IsOn = false;
    }

    public void MoveSpeech(Vector2 way)
    {
        for (var i = 0; i < Moving.Count; i++)
            Moving[i].Position = _places[i] + way;
    }

    protected override void OnCreated()
    {
        _places = [.. Moving.Select(static x => x.Position)];
        Speech.Alpha = 0;
        Clear();
    }
}
