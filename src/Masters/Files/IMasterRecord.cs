using Orvel.Messages;

namespace Orvel.Masters;

/// <summary>A row of a master table as the game holds it.</summary>
public interface IMasterRecord
{
    /// <summary>The same row as the server's model has it.</summary>
    Message ToModel();
}
