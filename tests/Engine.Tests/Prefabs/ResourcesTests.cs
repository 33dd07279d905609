/*
 * Checks how Resources.Load answers: in which frame, for which forms of path, and with which kind
 * of fault. The constructor writes four small files, and the tests then load them by path. Most go
 * through Ask, which turns either outcome into a spoken line and runs frames until the load has
 * ended, so that a test need only compare Said().
 */
namespace Orvel.Engine.Tests;

public class ResourcesTests : PrefabTest
{
    public ResourcesTests()
    {
        Write("Menus/Row.prefab", "prefab SampleRow  size 10 10  number 5");
        Write("Menus/Costs.data", "data SampleCosts\n    coins 4");
        // This file and the next are found but cannot become prefabs, so they count as Broken and
        // not as Missing.
        Write("Menus/Wrong.prefab", "prefab Nothing");
        Write("Menus/Gone.prefab", "prefab  size 10 10\n    image x  white");
    }

    [Fact]
    public void An_answer_comes_in_a_later_frame_even_from_memory()
    {
        // The second round asks for a prefab that is already loaded, and must still wait a frame.
        // Said() forgets what it returns, or "Row" would turn up again here.
        for (var round = 0; round < 2; round++)
        {
            new SceneObject("x").Attach(new Asker { Ask = () => Resources.Load<Prefab>("Menus/Row", x => Say(x.Name), error => Say(error.Message)) });
            Frames(1);
            Assert.Equal("", Said());
            Frames(1);
            Assert.Equal("Row", Said());
        }
    }

    [Fact]
    public void Code_may_ask_by_longer_paths_and_for_what_is_inside()
    {
        Resources.LeaveOut("Assets/Bundle/", "Tutorial/");
        Ask<SampleRow>("Assets/Bundle/Menus/Row.prefab", x => $"{x.Number}");
        Ask<SampleCosts>("Tutorial/Menus/Costs", x => $"{x.Coins}");
        // Resources is static, so the prefixes set above are dropped here.
        Resources.LeaveOut();
        Assert.Equal("5 4", Said());
    }

    /// <summary>
    /// Menus/Costs exists as data, yet asking for it as a Prefab gives Missing, not WrongType.
    /// </summary>
    [Theory]
    [InlineData("Menus/Roww", ResourceFault.Missing)]
    [InlineData("Menus/Costs", ResourceFault.Missing)]
    [InlineData("Menus/Wrong", ResourceFault.Broken)]
    [InlineData("Menus/Gone", ResourceFault.Broken)]
    public void A_failure_is_told_once_with_its_kind(string path, ResourceFault fault)
    {
        ExpectsErrors = true;
        Ask<Prefab>(path, x => x.Name);
        Assert.Equal($"{fault}", Said());
    }

    [Fact]
    public void A_prefab_without_the_component_is_of_the_wrong_type()
    {
        Ask<SampleDialog>("Menus/Row", static _ => "found");
        Assert.Equal("WrongType", Said());
    }

    private void Ask<T>(string path, Func<T, string> describe) where T : class
    {
        Resources.Load<T>(path, x => Say(describe(x)), error => Say($"{error.Fault}"));
        Frames(2);
        while (OutsideWork.IsUnderWay)
        {
            Thread.Sleep(1);
            Frames(1);
        }
        // Further frames let the answer arrive, and would also let a second one show.
        Frames(3);
    }

    private sealed class Asker : Component
    {
        public Action Ask = null!;

        protected override void OnFirstFrame() => Ask();
    }
}
