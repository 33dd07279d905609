/*
 * Checks what Preferences keeps in its file and how it reads a file that is damaged. The tests
 * write with one store and read with a second one on the same path, so nothing can come from the
 * memory of the first.
 */
namespace Orvel.Engine.Tests;

public sealed class PreferencesTests : EngineTest
{
    /// <summary>
    /// The folder has a new name for each test and does not exist yet, so the store has to create
    /// it.
    /// </summary>
    private readonly string _path = Path.Combine(Path.GetTempPath(), $"orvel-{Guid.NewGuid():N}", "preferences");

    [Fact]
    public void Values_are_kept_at_once_and_come_back_only_as_the_type_they_were()
    {
        using var store = new Preferences(_path);
        store.Set("count", 3);
        store.Set("share", 0.1f);
        // Holds a tab, a backslash followed by n, and a real line break. The file separates its
        // fields by tabs and its entries by lines, so these must be told apart when they are read
        // back.
        store.Set("name", "a\tb\\n\n終");
        store.Set("gone", 1);
        store.Remove("gone");

        // The first store is still open here, so the values must have reached the file without its
        // Dispose.
        using var again = new Preferences(_path);
        Assert.Equal(3, again.GetInt("count"));
        Assert.Equal(0.1f, again.GetFloat("share"));
        Assert.Equal("a\tb\\n\n終", again.GetText("name"));
        Assert.False(again.Has("gone"));
        Assert.Equal(7, again.GetInt("name", 7));
    }

    [Fact]
    public void A_line_cut_short_by_a_crash_costs_only_itself()
    {
        using (var store = new Preferences(_path))
            store.Set("whole", 1);
        // The added entry has no line break at its end. It must not count, so the earlier 1 stays
        // and 99 is ignored.
        File.AppendAllText(_path, "i\twhole\t99");
        using var again = new Preferences(_path);
        Assert.Equal(1, again.GetInt("whole"));
    }

    [Theory]
    [InlineData("i\tcount\t3", "x\tcount\t3")]
    [InlineData("i\tcount\t3", "i\tcount\tq")]
    [InlineData("i\tcount\t3", "-\tcount\t3")]
    public void A_damaged_line_tells_nothing_and_is_noticed(string line, string damaged)
    {
        using (var store = new Preferences(_path))
            store.Set("count", 3);
        // If the entry were not written exactly as in line, nothing would be replaced, Has would
        // be true and the test would fail.
        File.WriteAllText(_path, File.ReadAllText(_path).Replace(line, damaged));
        using var again = new Preferences(_path);
        Assert.Equal((false, true), (again.Has("count"), again.IsDamaged));
    }

    [Fact]
    public void Obscured_values_are_not_kept_in_the_clear()
    {
        // Reversing undoes itself, so one function serves for both directions: secret is stored as
        // terces.
        static string Turn(string x) => new([.. x.Reverse()]);
        using (var store = new Preferences(_path, Turn, Turn))
            store.Set("key", "secret");
        Assert.DoesNotContain("secret", File.ReadAllText(_path));
        using var again = new Preferences(_path, Turn, Turn);
        Assert.Equal("secret", again.GetText("key"));
    }
}
