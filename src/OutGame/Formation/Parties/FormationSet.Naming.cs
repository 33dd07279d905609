using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The player names his parties.</summary>
public sealed partial class FormationSet
{
    /// <summary>What a party is called to which the player has given no name.</summary>
    public static string DefaultName(int formationNo) => $"パーティ{formationNo}";

    /// <summary>The player begins to write.</summary>
    public void BiginEditName()
    {
        if (!IsEventApproval)
        {
            formationNameField!.Release();
            return;
        }
        EventBeginCall?.Invoke();
        formationNameField!.Label.Color = DefineFontColor.ORVEL_NOT_ACTIVE.Color;
    }

    /// <summary>The player has written; a party without a name is called by its number.</summary>
    public void SetName(string newName)
    {
        if (!IsEventApproval)
        {
            SetNameDraw(CurrentViewCenterFormationData);
            return;
        }
        CurrentViewCenterFormationData.formationName = newName.Length > 0 ? newName : DefaultName(CurrentCenterFormationNo);
        SetNameDraw(CurrentViewCenterFormationData);
        if (newName.Length == 0)
            formationNameField!.Label.Color = DefineFontColor.ORVEL_NOT_ACTIVE.Color;
    }

    private void SetNameDraw(FormationSetData formation)
    {
        formationNo?.Text = $"{formation.formationNo}";
        _shownName?.Text = formation.ShownName;
        formationNameField?.SetSilently(formation.formationName ?? "");
        formationNameField?.Label.Color = DefineFontColor.ORVEL_BLACK.Color;
    }
}
