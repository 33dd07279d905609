using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Tells what a match waits for. Time stands meanwhile, so nothing else can be used: it would stop half way.</summary>
public sealed class MatchConnectionView : Component
{
    private readonly Entrance _view = null!;
    private readonly Label _text = null!;

    private OrvelBattleMainOnline _battle = null!;

    public void SetUp(OrvelBattleMainOnline battle) => _battle = battle;

    protected override void OnFrame()
    {
        var isWaiting = _battle is { isPausedByConnection: true, IsLineBack: false };
        if (isWaiting)
            _text.Text = _battle.ConnectionMessage;
        _view.Show(isWaiting);
    }
}
