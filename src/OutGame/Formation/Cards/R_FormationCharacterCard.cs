using Orvel.Engine;
using Orvel.Game;
using R3;

namespace Orvel.OutGame;

/// <summary>The card of a place in a party: a frame in the colour of the attribute, and marks for who does well against the quest's enemies.</summary>
public sealed class R_FormationCharacterCard : CharacterCard
{
    private Image frontFrame = null!;
    private AttributeModel<Sprite?> frontFrames;

    /// <summary>The marks follow these values until the card goes.</summary>
    public void SubscribesStrongEffect(Observable<float> observable)
    {
        ArgumentNullException.ThrowIfNull(observable);
        observable.Subscribe(m_attributeStrong!.ToAlphaObserver()).RegisterTo(EndToken);
        observable.Subscribe(m_attributeWeak!.ToAlphaObserver()).RegisterTo(EndToken);
    }

    /// <summary>While the figure is loading, its place is there already.</summary>
    protected override void ViewAllLoad(bool isLoadedAll)
    {
        base.ViewAllLoad(DATA != null);
        characterSkeletonParent!.IsOn = isLoadedAll;
    }

    protected override void Draw(CharacterCardData data)
    {
        base.Draw(data);
        frontFrame.Sprite = frontFrames[data.attribute];
    }
}
