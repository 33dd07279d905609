/*
 * Filters typing one character at a time: Check answers '\0' for a refused character and leaves
 * the rest to the base field's own check.
 */
using System.Globalization;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A text field that takes only what the game's letters can show: no emoji, no symbols.</summary>
[StandsForBase]
public class ExtendsInputFieldOrvel : TextField
{
    public bool IsEditiong => IsEdited;

    public Signal onBeginEdit => EditBegan;

    public Signal<string> onEndEdit => EditEnded;

    protected override char Check(string text, int position, char added) => IsRefused(added) ? '\0' : base.Check(text, position, added);

    /// <summary>
    /// Judges single UTF-16 units, so an emoji made of two surrogates is refused in both halves.
    /// Control covers line breaks and tabs; '+' falls under MathSymbol, while '-' passes as
    /// punctuation.
    /// </summary>
    private static bool IsRefused(char letter) => char.GetUnicodeCategory(letter) is
        UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.EnclosingMark
        or UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.Surrogate
        or UnicodeCategory.MathSymbol or UnicodeCategory.CurrencySymbol or UnicodeCategory.ModifierSymbol or UnicodeCategory.OtherSymbol;
}
