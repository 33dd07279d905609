/*
 * Checks that a game whose account has vanished from the server asks before it begins a new one:
 * the first run makes an account, its database is deleted, and the second run declines once and
 * then accepts.
 */
namespace Orvel.Play.Tests;

/// <summary>The players' data are gone, with their copy.</summary>
[Collection(nameof(LostDataTests))]
public sealed class LostDataTests : IDisposable
{
    private readonly PlayedProgram _program = new();

    public void Dispose() => _program.Dispose();

    [Fact]
    public void Nobody_begins_anew_unasked()
    {
        Play("without tutorial", "tap skip", "tap Button_agree", "tap Button_start", "wait Menu_LoginBonus 30", "quit");
        // The pattern also takes files whose names go on after players.db.
        foreach (var file in Directory.GetFiles(Path.Combine(_program.Folder, "data", "server"), "players.db*"))
            File.Delete(file);
        Play("tap skip", "tap Button_start", "wait 記録がありません", "tap もどる", "tap Button_start", "tap はじめる", "wait Button_agree 30", "quit");
    }

    private void Play(params string[] steps)
    {
        var (code, said) = _program.Play(string.Join('\n', steps), "--headless");
        Assert.True(code == 0, said);
    }
}
