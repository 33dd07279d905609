using System.Reflection;
using Orvel.Engine;

namespace Orvel.Play.Tests;

public class ContentTests
{
    [Fact]
    public void Every_prefab_clip_and_data_file_can_be_read_by_the_program()
    {
        Assembly.Load("Orvel.Game");
        Assert.Empty(Resources.FindFaults());
    }
}
