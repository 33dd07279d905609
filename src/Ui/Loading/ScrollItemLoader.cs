namespace Orvel.Game;

/// <summary>A cell that waits for its own parts.</summary>
public class ScrollItemLoader : ScrollViewItemBase, ILoadCounter
{
    public ScrollItemLoader() => Loads = new LoadCount("[ScrollItemLoader/Loader]", () => LoadEnd_After_Action());

    public LoadCount Loads { get; }

    public Action LoadEndAction => Loads.End;

    /// <inheritdoc cref="SceneLoader.LoadEnd_After_Action"/>
    public virtual void LoadEnd_After_Action()
    {
    }
}
