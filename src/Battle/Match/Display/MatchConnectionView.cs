using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Tells what a match waits for. Time stands meanwhile, so nothing else can be used: it would stop half way.</summary>
public sealed class MatchConnectionView : Component
{
    private readonly SceneObject _view = null!;
    private readonly Label _text = null!;

    private OrvelBattleMainOnline _battle = null!;

    public void SetUp(OrvelBattleMainOnline battle) => _battle = battle;

    protected override void OnFrame()
    {
        _text.Text = _battle.ConnectionMessage;
        _view.IsOn = _battle.isPausedByConnection;
    }
}
