using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The six cards of one party, which share its height.</summary>
public sealed class CharacterCards : Component, IEnumerable<CharacterCard>
{
    private float gap = 27;
    private int cardsInARow = 3;

    public CharacterCard[] Cards { get; private set; } = [];

    /// <returns>-1 for a card of another party.</returns>
    public int IndexOf(CharacterCard card) => Array.IndexOf(Cards, card);

    /// <summary>The place and the category of an icon; -1 and none for one of another party.</summary>
    public (int Slot, DefineEtc.EQUIP_CATEGORY Category) IndexOf(ItemIcon icon)
    {
        var slot = Array.FindIndex(Cards, card => card.ITEMS.Contains(icon));
        return slot < 0 ? (slot, DefineEtc.EQUIP_CATEGORY.NONE) : (slot, (DefineEtc.EQUIP_CATEGORY)(Array.IndexOf(Cards[slot].ITEMS, icon) + 1));
    }

    /// <summary>Counts the icons of the first card, then those of the second, and so on.</summary>
    public bool TryGetEquipIcon(int index, [NotNullWhen(true)] out ItemIcon? icon)
    {
        icon = index < 0 ? null : Cards.ElementAtOrDefault(index / EquipCategoryModel.Count)?.ITEMS.ElementAtOrDefault(index % EquipCategoryModel.Count);
        return icon != null;
    }

    public void CallCardActions(Action<CharacterCard, int> action)
    {
        for (var slot = 0; slot < Cards.Length; slot++)
            action(Cards[slot], slot);
    }

    public IEnumerator<CharacterCard> GetEnumerator() => Cards.AsEnumerable().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    protected override void OnCreated() => Arrange();

    protected override void OnSizeChanged() => Arrange();

    private void Arrange()
    {
        var height = (Object.Rectangle!.Size.Y + gap) / (Cards.Length / cardsInARow) - gap;
        CallCardActions((card, slot) =>
        {
            var rectangle = card.Object.Rectangle!;
            rectangle.Size = rectangle.Size with { Y = height };
            rectangle.AnchoredPosition = rectangle.AnchoredPosition with { Y = -slot / cardsInARow * (height + gap) - height * (1 - rectangle.Pivot.Y) };
        });
    }
}
