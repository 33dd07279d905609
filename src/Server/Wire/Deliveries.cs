using System.Collections.Concurrent;

namespace Orvel.Server.Wire;

/// <summary>
/// Tells a call that is sent again because its answer was lost from a second call that happens to be the same:
/// two quick taps on one button share their second, and so every byte.
/// </summary>
sealed class Deliveries(TimeProvider time)
{
    private static readonly TimeSpan QuickTap = TimeSpan.FromSeconds(2);

    private readonly ConcurrentDictionary<string, (long SentAt, CancellationToken ConnectionClosed)> _sent = [];

    /// <summary>To be told just before an answer goes out, so that the client cannot be quicker.</summary>
    public void Sending(ApiRequest request)
    {
        foreach (var (hash, delivery) in _sent)
        {
            if (time.GetElapsedTime(delivery.SentAt) > QuickTap)
                _sent.TryRemove(hash, out _);
        }
        _sent[request.Hash] = (time.GetTimestamp(), request.ConnectionClosed);
    }

    /// <summary>Whether the client has just received an answer to the same bytes and now means something new.</summary>
    public bool IsNewCall(ApiRequest request) =>
        _sent.TryGetValue(request.Hash, out var delivery)
        && delivery.SentAt < request.ArrivedAt
        && time.GetElapsedTime(delivery.SentAt, request.ArrivedAt) < QuickTap
        && !delivery.ConnectionClosed.IsCancellationRequested;
}
