namespace Orvel.Engine;

/// <summary>The cancellation token of an object, made when somebody first asks for it.</summary>
internal sealed class EndToken
{
    private CancellationTokenSource? _source;
    private bool _isCancelled;

    public CancellationToken Token
    {
        get
        {
            if (_source == null)
            {
                _source = new CancellationTokenSource();
                if (_isCancelled)
                    _source.Cancel();
            }
            return _source.Token;
        }
    }

    /// <summary>Waits that hang on the token resume inside this call, with their finally blocks.</summary>
    public void Cancel()
    {
        _isCancelled = true;
        try { _source?.Cancel(); }
        catch (AggregateException error) { Errors.Report("the end of an object", error); }
    }
}
