using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Shows the opening film. A tap leads to its last picture, which then waits for another one.</summary>
public sealed class OutGame_TutorialDownLoad : Component
{
    private ClipPlayer _film = null!;
    private SceneObject TapObject = null!;

    /// <summary>The player wants to go on.</summary>
    public bool IsLeft { get; private set; }

    protected override void OnFrame() => TapObject.IsOn = !_film.IsPlaying;

    private void OnTapDecide() => IsLeft = true;
}
