namespace Orvel.Engine;

/// <summary>
/// Is always in one of its states, each with a clip. One truth can choose between two of them: a dialog that is shown or
/// hidden. An activation begins with the first state, or with the one of a truth that holds.
/// </summary>
public sealed class StateMachine : Component
{
    private ClipRun? _run;
    private ClipState? _state;
    private float _speed = 1;
    private bool _isTrue;

    public List<ClipState> States { get; } = [];

    /// <summary>Name of the truth that chooses between the next two.</summary>
    public string Parameter { get; set; } = "";

    public string? WhenTrue { get; set; }

    public string? WhenFalse { get; set; }

    /// <summary>−1 plays the clips backwards.</summary>
    public float Speed
    {
        get => _speed;
        set
        {
            _speed = value;
            if (_run != null)
                _run.Speed = value;
        }
    }

    /// <summary>Name of the present state; empty before the first activation.</summary>
    public string State => _state?.Name ?? "";

    /// <summary>How much of the present state's clip has been shown, from 0 to 1.</summary>
    public float Progress => _run is { Length: > 0 } ? _run.Time / _run.Length : 1;

    /// <summary>Tells the name of a state that has been left.</summary>
    public Signal<string> Left { get; } = new();

    /// <summary>Sets the truth of this name; a change leads to the state that it chooses.</summary>
    public void Set(string parameter, bool isTrue)
    {
        if (parameter != Parameter)
            throw new ArgumentException($"{this} knows '{Parameter}' but not '{parameter}'.", nameof(parameter));
        if (_isTrue == isTrue)
            return;
        _isTrue = isTrue;
        if (IsActive && (isTrue ? WhenTrue : WhenFalse) is { } state)
            Play(state);
    }

    /// <summary>Enters a state at once, also the present one anew, from a share of its clip on.</summary>
    public void Play(string name, float from = 0)
    {
        var state = States.Find(x => x.Name == name)
            ?? throw new ArgumentException($"{this} has no state '{name}'.{Nearest.Advice(name, States.Select(static x => x.Name))}", nameof(name));
        var left = _state;
        _state = state;
        _run?.CutShort();
        _run = null;
        if (state.Clip is { } clip)
        {
            _run = new ClipRun(Object, clip, ClipSchedules.Find(clip.Name), new ClipView(clip, Object, null)) { Speed = _speed, Ended = GoOn };
            if (from > 0)
                _run.JumpTo(from * clip.Length);
        }
        if (left != null && left != state)
            Left.Raise(left.Name);
    }

    protected override void OnEnabled()
    {
        var first = _isTrue ? WhenTrue : null;
        if (first != null || States.Count > 0)
            Play(first ?? States[0].Name);
    }

    protected override void OnDisabled() => _run?.CutShort();

    private void GoOn()
    {
        if (_state?.Next is { } next && _run is { IsOver: true } && _run.Time >= _run.Length)
            Play(next);
    }
}
