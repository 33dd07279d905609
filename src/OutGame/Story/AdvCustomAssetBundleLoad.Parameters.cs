using Orvel.Game;

namespace Orvel.OutGame;

public sealed partial class AdvCustomAssetBundleLoad
{
    /// <summary>The sheets with what is said in the present story.</summary>
    private static readonly List<SoundResource> soundResources = [];

    /// <summary>The story that is told next.</summary>
    public static int SCENARIO_ID { get; private set; }

    /// <summary>It belongs to the tutorial.</summary>
    public static bool IS_TUTOREAL { get; set; }

    /// <summary>Called when a story has ended that was told over another scene.</summary>
    public static Action? ON_SCENARIO_END { get; set; }

    public static void SetScenarioId(int id) => SCENARIO_ID = id;

    public static void ClearSoundResources()
    {
        soundResources.ForEach(static x => x.Dispose());
        soundResources.Clear();
    }
}
