/*
 * Runs the assembly that holds ArtPacker in a process of its own, because an error that ends the
 * tool shows only on its standard error.
 */
using System.Diagnostics;

namespace Orvel.ContentTool.Tests;

public class ProgramTests
{
    [Fact]
    public void Whatever_ends_the_tool_is_an_error_that_the_build_shows()
    {
        string[] arguments = [typeof(ArtPacker).Assembly.Location, "listen", "nowhere", "rain", "rain.wav"];
        using var tool = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardError = true })!;

        Assert.Matches("^ContentTool : error : .*nowhere", tool.StandardError.ReadToEnd());
    }
}
