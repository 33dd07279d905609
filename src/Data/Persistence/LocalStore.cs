/*
 * Opens the preferences on first use and again once the player's folder has changed, so callers
 * should ask each time and not keep the result.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A store of preferences that follows the player's folder.</summary>
internal sealed class LocalStore(string fileName, Func<string, Preferences> open)
{
    private string? _path;
    private Preferences? _preferences;

    public Preferences Preferences
    {
        get
        {
            var path = Path.Combine(PlayerFolder.FullPath, fileName);
            if (path == _path && _preferences is not null)
                return _preferences;
            // Closes the former folder's store before another opens.
            _preferences?.Dispose();
            (_path, _preferences) = (path, open(path));
            return _preferences;
        }
    }
}
