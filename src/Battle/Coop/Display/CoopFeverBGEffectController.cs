/*
 * Starts the fever sky with its opening clip, and on leaving switches the object off only after
 * the closing clip; hiding a sky that is off does nothing.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The sky while the fever lasts.</summary>
public sealed class CoopFeverBGEffectController : Component
{
    private readonly ClipPlayer effectAnimation = null!;

    public void Show(bool on)
    {
        if (on)
        {
            Object.IsOn = true;
            effectAnimation.Play("Coop_Fever_BG_Start");
        }
        else if (Object.IsOn)
            Leave().Forget(this);
    }

    private async Task Leave()
    {
        effectAnimation.Play("Coop_Fever_BG_End");
        await effectAnimation.WaitForEnd();
        Object.IsOn = false;
    }
}
