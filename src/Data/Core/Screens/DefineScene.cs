/*
 * Holds the names of the scenes, builds the prefab path of a scene from its name and sorts the
 * active scene into a SceneType. The three battle scenes share one arm, and its condition covers
 * all three: until DefineNetwork.IngameMainSceneObj is set, they give Unknown. The boot and reboot
 * scenes give Unknown as well, so that value does not mean that no scene is loaded.
 */
using Orvel.Engine;

namespace Orvel.Game;

public static partial class DefineScene
{
    public const string CONST_BOOT = "BootScene";
    public const string CONST_TITLE = "TitleScene";
    public const string CONST_REBOOT = "RebootScene";
    public const string CONST_OUTGANE = "OutGameScene";
    public const string CONST_INGAME_MAIN = "MainScene";
    public const string CONST_INGAME_COOP = "Coop_MainScene";
    public const string CONST_INGAME_MATCH = "Match_MainScene";
    /// <summary>
    /// Has no "Scene" at its end, unlike the other names, so PrefabOf gives "Scenes/Adventure".
    /// </summary>
    public const string CONST_ADVENTURE = "Adventure";

    /// <summary>The objects of a scene.</summary>
    public static string PrefabOf(string scene) => $"Scenes/{scene}";

    /// <summary>Where the player is. A battle counts only once its driver has come up.</summary>
    public static SceneType GetCurrentActiveSceneType() => Scenes.Active switch
    {
        CONST_TITLE => SceneType.Title,
        CONST_OUTGANE => SceneType.OutGame,
        CONST_ADVENTURE => SceneType.Adventure,
        CONST_INGAME_MAIN or CONST_INGAME_COOP or CONST_INGAME_MATCH when DefineNetwork.IngameMainSceneObj != null => SceneType.InGame,
        _ => SceneType.Unknown,
    };
}
