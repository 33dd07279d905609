using System.Collections;

namespace Orvel.Engine;

/// <summary>A running sequence of steps. An error ends only this one and reaches the error handler with its owner's name.</summary>
public sealed class Routine
{
    private readonly Component _owner;
    private readonly Stack<IEnumerator> _steps = new();
    private List<Routine>? _waiting;
    private object? _wait;
    private long _steppedFrame = -1;
    private bool _isStepping;
    private bool _isStopped;

    internal Routine(Component owner, IEnumerator steps)
    {
        _owner = owner;
        _steps.Push(steps);
    }

    public bool IsOver { get; private set; }

    /// <summary>A halted routine takes no steps and goes on where it stood.</summary>
    public bool IsHalted { get; set; }

    /// <summary>Ends the routine early; its finally blocks run, at the latest when its running step ends.</summary>
    public void Stop()
    {
        _isStopped = true;
        if (!_isStepping)
            Finish();
    }

    internal bool WaitsForEndOfFrame => _wait == Wait.EndOfFrame;

    /// <summary>Takes the step of this frame, if what it waits for is over; a second one only where its wait has just ended.</summary>
    internal void Step(bool isSecond = false)
    {
        if (IsOver || IsHalted || _isStepping || _owner.IsEnding || _owner.Object.IsEnding)
            return;
        if ((_steppedFrame == Clock.Frame && !isSecond) || !IsReady())
            return;
        _steppedFrame = Clock.Frame;
        Run();
    }

    private bool IsReady() => _wait switch
    {
        Wait wait => Holds(wait),
        Routine routine => routine.IsOver,
        Task task => task.IsCompleted,
        _ => true,
    };

    private bool Holds(Wait wait)
    {
        try { return wait.IsOver; }
        catch (Exception error)
        {
            Errors.Report(_owner.ToString(), error);
            Stop();
            return false;
        }
    }

    private void Run()
    {
        _isStepping = true;
        try
        {
            if (_wait is Task { IsFaulted: true } failed)
                failed.GetAwaiter().GetResult();
            _wait = null;
            while (!_isStopped && _steps.Count > 0)
            {
                var steps = _steps.Peek();
                if (!steps.MoveNext())
                {
                    (_steps.Pop() as IDisposable)?.Dispose();
                    continue;
                }
                if (steps.Current is IEnumerator nested)
                {
                    _steps.Push(nested);
                    continue;
                }
                _wait = steps.Current;
                if (_wait is Routine { IsOver: true })
                    continue;
                (_wait as Routine)?.TellWhenOver(this);
                break;
            }
        }
        catch (Exception error)
        {
            Errors.Report(_owner.ToString(), error);
            _isStopped = true;
        }
        _isStepping = false;
        if (_isStopped || _steps.Count == 0)
            Finish();
    }

    private void TellWhenOver(Routine outer) => (_waiting ??= []).Add(outer);

    /// <summary>Lets go of everything; a routine that waited for this one goes on in the same step.</summary>
    private void Finish()
    {
        if (IsOver)
            return;
        IsOver = true;
        while (_steps.Count > 0)
        {
            try { (_steps.Pop() as IDisposable)?.Dispose(); }
            catch (Exception error) { Errors.Report(_owner.ToString(), error); }
        }
        _owner.Leave(this);
        if (_waiting == null)
            return;
        foreach (var outer in _waiting)
            outer.Step(isSecond: true);
    }
}
