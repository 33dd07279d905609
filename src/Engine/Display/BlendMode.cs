/*
 * Tells blend modes apart; Normal, being 0, is what unset fields hold.
 */
namespace Orvel.Engine;

public enum BlendMode
{
    Normal,
    Adding,
    Multiplying,
}
