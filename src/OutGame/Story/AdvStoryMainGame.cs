using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Tells a story and leads on. As long as no story can be told yet, it leads on at once.</summary>
public sealed partial class AdvStoryMainGame : Component
{
    protected override void OnFirstFrame()
    {
        switch (destinationAfterAdventure)
        {
            case DestinationAfterAdventure.ToInGame:
                ToInGame.GoInGame(DefineScene.CONST_INGAME_MAIN);
                break;
            case DestinationAfterAdventure.ToOutGame:
                toOutGame!.GoToOutGame();
                break;
            default:
                Scenes.Unload(DefineScene.CONST_ADVENTURE);
                FadeManager.Instance.EndLoading();
                OnScenarioEnd?.Invoke();
                break;
        }
    }
}
