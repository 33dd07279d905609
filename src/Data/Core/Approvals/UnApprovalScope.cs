using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Keeps an approver busy, and on request touches away, until it is disposed. One that was forgotten lets go too, a frame later.</summary>
public sealed class UnApprovalScope : IDisposable
{
    private readonly TouchGuardScope _touches;
    private ICountApprover? _approver;

    public UnApprovalScope(ICountApprover? approver, bool touchCover, bool buttonFlag)
    {
        _approver = approver;
        if (approver != null)
            approver.RunCount++;
        _touches = new TouchGuardScope(touchCover, buttonFlag);
    }

    ~UnApprovalScope() => MainThread.Post(Release);

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Release();
    }

    private void Release()
    {
        if (_approver != null)
            _approver.RunCount--;
        _approver = null;
        _touches.Dispose();
    }
}
