using Orvel.Engine;

namespace Orvel.Game.Tests.Persistence;

/// <summary>Each test finds a device on which the game has never run.</summary>
public abstract class PersistenceTest : GameTest, IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-test-").FullName;

    protected PersistenceTest()
    {
        Folders.Use(_folder);
        AccountCredentials.Load();
        Tutorial.Instance.Reset();
    }

    public virtual void Dispose()
    {
        Directory.Delete(_folder, recursive: true);
        GC.SuppressFinalize(this);
    }
}
