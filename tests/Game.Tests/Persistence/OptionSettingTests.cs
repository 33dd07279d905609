/*
 * Starts the option manager on a scene object and checks that it writes its file at the first
 * start, finds saved values at the next and falls back to defaults when the file is of no use.
 * Open adds the component and waits for its loading to finish, so the options may be read as soon
 * as it returns.
 */
using Orvel.Engine;

namespace Orvel.Game.Tests.Persistence;

public class OptionSettingTests : PersistenceTest
{
    private static string FilePath => Path.Combine(LocalFileManager.GAME_DATA_FULL_PATH, "OptionSetting");

    [Fact]
    public void Options_are_written_at_the_first_start_and_found_at_the_next()
    {
        var options = Open();
        Assert.True(File.Exists(FilePath));
        options.saveData.flickDistanceLevel = 5;
        Assert.True(Run(options.Save()));
        // The old manager has to be gone, one frame later, so that the next one can know level 5,
        // a distance of 110, only from the file.
        options.Object.Destroy();
        FrameLoop.Advance();
        Assert.Equal(110, Open().GetFlickDistance());
    }

    /// <param name="file">An empty one, one of another kind, and one of an older game with fewer options.</param>
    [Theory]
    [InlineData("", 1f)]
    [InlineData("A3616263", 1f)]
    [InlineData("91CA3F000000", 0.5f)]
    public void Whatever_the_file_holds_there_are_options(string file, float bgmVolume)
    {
        Directory.CreateDirectory(LocalFileManager.GAME_DATA_FULL_PATH);
        File.WriteAllBytes(FilePath, Convert.FromHexString(file));
        var options = Open();
        // Level 2 is the default: the older file supplies its volume of 0.5 but no level, and the
        // other two supply neither.
        Assert.Equal((bgmVolume, 2), (options.saveData.bgmVolume, options.saveData.flickDistanceLevel));
    }

    private static OptionSettingManager Open()
    {
        var options = new SceneObject("options").Add<OptionSettingManager>();
        Run(Delay.Until(() => options.isFinish));
        return options;
    }
}
