using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The chosen quest and the party that goes there.</summary>
public sealed class OutGame_Briefing : MenuBasePlus
{
    public ToInGame? record { get; private set; }

    public void SetData(ToInGame toInGame)
    {
        record = toInGame;
        MenuController.Instance.EndLoading(this);
    }
}
