/*
 * Hands out the quantity label of a plain item icon.
 */
using Orvel.Game;

namespace Orvel.OutGame;

public class Icon_ItemQuanity : Icon_Item, ISetQuantity
{
    private ExtendsText value = null!;

    public ExtendsText GetValueText => value;
}
