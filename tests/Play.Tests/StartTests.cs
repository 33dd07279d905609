/*
 * Runs the whole program through PlayedProgram, with a script and options, and judges it from
 * outside by its exit code, what it says and the picture it leaves.
 */
using SkiaSharp;

namespace Orvel.Play.Tests;

[Collection(nameof(StartTests))]
public sealed class StartTests : IDisposable
{
    /// <summary>
    /// The literal has no $, so {picture} goes into the script as written, for PlayedProgram to
    /// deal with.
    /// </summary>
    private const string ToTheCaution = """
        wait warning
        sleep 2.3
        shot {picture}
        tap skip
        gone warning
        quit
        """;

    /// <summary>
    /// No step taps towards Menu_Quest_Event: after the login bonus the address alone has to lead
    /// there.
    /// </summary>
    private const string ToTheEvent = """
        without tutorial
        wait warning
        tap skip
        tap Button_agree
        tap Button_start
        wait Menu_LoginBonus 30
        tap Button_skip
        tap OK
        wait Menu_Quest_Event 30
        quit
        """;

    /// <summary>
    /// xUnit makes a new instance of the class for each test, so each has its own program, and
    /// Dispose ends it.
    /// </summary>
    private readonly PlayedProgram _program = new();

    public void Dispose() => _program.Dispose();

    [Theory]
    [InlineData]
    [InlineData("--headless")]
    public void The_program_opens_with_its_name_and_what_to_know_before_playing(params string[] options)
    {
        Assert.Equal((0, ""), _program.Play(ToTheCaution, options));
        using var picture = _program.ReadPicture();
        Assert.Equal(new SKSizeI(1080, 1920), picture.Info.Size);
        Assert.Equal(SKColor.Parse("#FFF8E8"), picture.GetPixel(540, 1400));
        Assert.Equal(SKColor.Parse("#2B2350"), picture.GetPixel(540, 700));
    }

    [Fact]
    public void An_address_leads_to_its_event() => Assert.Equal((0, ""), _program.Play(ToTheEvent, "--headless", "orvel://open?event?12000010"));

    [Fact]
    public void A_script_that_fails_ends_the_program_and_says_where()
    {
        // The step that fails stands on the second line, hence the 2 looked for below.
        var (code, said) = _program.Play("wait warning\ntap nowhere", "--headless");
        Assert.Equal(1, code);
        Assert.Contains("2", said);
        Assert.Contains("nowhere", said);
    }

    [Fact]
    public void A_server_that_cannot_start_ends_the_program_with_a_sentence()
    {
        // A file takes the name data/server, so no folder of that name can be made there.
        Directory.CreateDirectory(Path.Combine(_program.Folder, "data"));
        File.WriteAllText(Path.Combine(_program.Folder, "data", "server"), "in the way");
        var (code, said) = _program.Play("wait warning\nquit", "--headless");
        Assert.Equal(1, code);
        Assert.StartsWith("The game's server could not start: ", said);
    }
}
