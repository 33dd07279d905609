using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A short notice that this is not possible now. It goes by itself.</summary>
public class DialogErrorAction : Component, IForShow
{
    private const float ShownSeconds = 1;

    public void Show()
    {
        Object.IsOn = true;
        Start(HideTimer());
    }

    protected virtual void HideEvent() => Object.IsOn = false;

    private IEnumerator HideTimer()
    {
        yield return Wait.RealSeconds(ShownSeconds);
        HideEvent();
    }
}
