/*
 * Names the stages of an overlay, which returns to NOT_ACTIVE after FADE_OUT.
 */
namespace Orvel.Game;

public partial class FadeBase
{
    public enum FADE_STATE
    {
        NOT_ACTIVE = 0,
        FADE_IN = 1,
        ACTIVE = 2,
        FADE_OUT = 3,
    }
}
