using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Leads to a page of areas. The chosen one stands out.</summary>
public sealed class QuestArea_Tab : Component
{
    private SceneObject _chosen = null!;
    private SceneObject _other = null!;
    private SceneObject _news = null!;

    public void Show(bool isChosen, bool hasNews)
    {
        _chosen.IsOn = isChosen;
        _other.IsOn = !isChosen;
        _news.IsOn = hasNews && !isChosen;
    }
}
