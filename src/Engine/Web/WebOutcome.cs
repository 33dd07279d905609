namespace Orvel.Engine;

public enum WebOutcome
{
    UnderWay,
    Success,

    /// <summary>No answer: no connection, a lost one, or none in time.</summary>
    ConnectionError,

    /// <summary>An answer with a status from 400 on.</summary>
    ProtocolError,

    /// <summary>An answer that could not be read.</summary>
    DataError,
}
