using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Shows what has been said so far, the latest at the lower end.</summary>
public sealed class StoryLog : Component
{
    private StoryEngine engine = null!;
    private ScrollArea _list = null!;
    private SceneObject _rows = null!;
    private Prefab _row = null!;

    public void Open()
    {
        if (engine.IsHalted)
            return;
        engine.IsHalted = true;
        Object.IsOn = true;
        foreach (var entry in engine.Backlog)
            _row.Make<AdvUiBacklogCustom>(_rows).Init(entry);
        Layouts.Update(_rows);
        _list.VerticalPosition = 0;
    }

    /// <summary>The story goes on a moment later: a second tap is still meant for the log.</summary>
    public void Close()
    {
        if (!Object.IsOn)
            return;
        Object.IsOn = false;
        foreach (var row in _rows.Children.ToList())
            row.Destroy();
        Delay.Call(() => engine.IsHalted = false, Input.SecondsOfDoubleTap, owner: engine.Object);
    }
}
