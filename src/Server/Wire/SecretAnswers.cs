using System.Collections.Concurrent;

namespace Orvel.Server.Wire;

/// <summary>
/// Answers that hold a key or a password are kept for calls that are sent again like all others, but never written down.
/// </summary>
sealed class SecretAnswers(TimeProvider time)
{
    private static readonly TimeSpan Kept = TimeSpan.FromDays(1);

    private readonly ConcurrentDictionary<string, (long Since, Lazy<byte[]> Answer)> _answers = [];

    public byte[] Once(ApiRequest request, Func<byte[]> answer)
    {
        Forget();
        try
        {
            return _answers.GetOrAdd(request.Hash, _ => (time.GetTimestamp(), new Lazy<byte[]>(answer))).Answer.Value;
        }
        catch
        {
            _answers.TryRemove(request.Hash, out _);
            throw;
        }
    }

    private void Forget()
    {
        foreach (var (hash, kept) in _answers)
        {
            if (time.GetElapsedTime(kept.Since) > Kept)
                _answers.TryRemove(hash, out _);
        }
    }
}
