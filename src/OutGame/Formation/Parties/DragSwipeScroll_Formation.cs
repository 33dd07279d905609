using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The strip of the player's parties.</summary>
public sealed class DragSwipeScroll_Formation : DragSwipeScroll<CharacterCards, FormationSet>
{
    protected override float EndDelayTime => 0.1f;

    /// <summary>Whether the cards answer taps.</summary>
    public void OverrideCharaCardsInteractive(bool isInteractive)
    {
        foreach (var card in GetDragTargets().SelectMany(page => page))
            card.SetButtonInteractable(isInteractive);
    }
}
