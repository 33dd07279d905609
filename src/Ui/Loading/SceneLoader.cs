using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A part of a screen that waits for its own parts.</summary>
public class SceneLoader : Component, ILoadCounter
{
    public SceneLoader() => Loads = new LoadCount("[SceneLoader/Loader]", () => LoadEnd_After_Action());

    public LoadCount Loads { get; }

    public Action LoadEndAction => Loads.End;

    /// <summary>Everything has loaded, for the first time.</summary>
    public virtual void LoadEnd_After_Action()
    {
    }
}
