/*
 * Hands out the quantity label of a tappable icon through ISetQuantity.
 */
using Orvel.Game;

namespace Orvel.OutGame;

public class Icon_BothQuanity : Icon_Both, ISetQuantity
{
    private ExtendsText value = null!;

    public ExtendsText GetValueText => value;
}
