namespace Orvel.Engine;

/// <summary>Takes keys and typed text at any moment, hands them to the field that is being edited, and shows the rest to the logic frame.</summary>
internal static class KeySource
{
    private static readonly Queue<KeyInput> Waiting = new();
    private static uint _wentDown;
    private static bool _isComposing;

    public static bool WentDown(Key key) => (_wentDown & 1u << (int)key) != 0;

    /// <summary>While a word is unfinished, its keys belong to the input method.</summary>
    public static void Press(Key key, bool extendsSelection = false, bool isRepeated = false)
    {
        if (!_isComposing)
            Waiting.Enqueue(new KeyInput(key, null, extendsSelection, isRepeated));
    }

    public static void Type(string text)
    {
        _isComposing = false;
        Waiting.Enqueue(new KeyInput(Key.None, text));
    }

    /// <summary>The word that an input method has not finished yet; empty when it was given up.</summary>
    public static void Compose(string word)
    {
        _isComposing = word != "" && TextField.Edited != null;
        Waiting.Enqueue(new KeyInput(Key.None, word) { IsUnfinished = true });
    }

    /// <summary>The field in which the word stood has ended: nobody will finish it.</summary>
    public static void ForgetWord() => _isComposing = false;

    public static void BeginFrame()
    {
        _wentDown = 0;
        while (Waiting.TryDequeue(out var input))
            if (TextField.Edited?.Take(input) != true && input is { Key: not Key.None, IsRepeated: false })
                _wentDown |= 1u << (int)input.Key;
    }

    public static void Reset()
    {
        Waiting.Clear();
        _wentDown = 0;
        _isComposing = false;
    }
}
