using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The player names his parties.</summary>
public sealed partial class FormationSet
{
    /// <summary>The player begins to write.</summary>
    public void BiginEditName()
    {
        if (IsEventApproval)
            EventBeginCall?.Invoke();
        else
            formationNameField!.Release();
    }

    /// <summary>The player has written; a party without a name is called by its number.</summary>
    public void SetName(string newName)
    {
        if (IsEventApproval)
            CurrentViewCenterFormationData.formationName = newName.Length > 0 ? newName : $"パーティ{CurrentCenterFormationNo}";
        SetNameDraw(CurrentViewCenterFormationData);
    }

    private void SetNameDraw(FormationSetData formation)
    {
        formationNo?.Text = $"{formation.formationNo}";
        formationNameField?.SetSilently(formation.formationName ?? "");
    }
}
