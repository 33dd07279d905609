/*
 * Turns an error answer into an exception whose code tests can compare.
 */
using Orvel.Messages;

namespace Orvel.Server.Tests;

public sealed class RefusedException(int status, ApiErrorResult error) : Exception($"{status}: {error.code} {error.message}")
{
    public int Status { get; } = status;
    public int Code { get; } = error.code;
}
