/*
 * Hands out the quantity label of an icon with a received mark.
 */
using Orvel.Game;

namespace Orvel.OutGame;

public class Icon_BothGetImageQuanity : Icon_BothGetImage, ISetQuantity
{
    private ExtendsText value = null!;

    public ExtendsText GetValueText => value;
}
