using R3;

namespace Orvel.Game;

/// <summary>
/// Values that go up and down, one a frame while it runs: for marks that draw the eye. All subscribers see the same.
/// </summary>
/// <param name="getFlick">The value of the n-th frame; a wave between 1 and 0 where none is given.</param>
public sealed class FlickeringObservable(Func<long, float>? getFlick = null) : Observable<float>
{
    private readonly Func<long, float> _getFlick = getFlick ?? GetFlickValue.Cosine();
    private Subject<float> _observers = new();
    private IDisposable? _running;

    /// <summary>Starts the wave anew.</summary>
    public void Start()
    {
        Stop();
        _running = Observable.EveryUpdate().Index().Subscribe(frame => _observers.OnNext(_getFlick(frame)));
    }

    /// <param name="stopValue">A last value for all; without one they stay where they are.</param>
    public void Stop(float? stopValue = null)
    {
        _running?.Dispose();
        _running = null;
        if (stopValue is { } last)
            _observers.OnNext(last);
    }

    /// <summary>Tells all subscribers that this is the end; new ones may come.</summary>
    public void UnSubscribeAll()
    {
        Stop();
        var observers = _observers;
        _observers = new Subject<float>();
        observers.OnCompleted();
    }

    protected override IDisposable SubscribeCore(Observer<float> observer) => _observers.Subscribe(observer.Wrap());
}
