/*
 * Adds a switch for "bonus first" to the common dialog. It travels with the rest of the choice:
 * ReadChoice copies it into the record, ShowChoice back onto the toggle.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

[Screen(DefineOutGameUI.DIALOG_FORMATION_CHARACTER_SORTFILTER)]
public sealed partial class Dialog_FormationCharacter_SortFilter : Dialog_SortFilterBase<Dialog_FormationCharacter_SortFilter.Sort_and_FilterData, CharacterCard.CharacterCardData>
{
    private SceneObject _bonus = null!;
    private Toggle m_eventBounusToggle = null!;

    /// <summary>Whether the battle gives a bonus by which the list can be sorted.</summary>
    public bool IsEvent { set => _bonus.IsOn = value; }

    public void OnBonus() => TakeChoice();

    protected override void ReadChoice()
    {
        base.ReadChoice();
        Choice.isTopEventBounus = m_eventBounusToggle.IsChosen;
    }

    protected override void ShowChoice()
    {
        // Set silently, because TakeChoice ends in ShowChoice and a reported change could start it
        // again.
        m_eventBounusToggle.ChooseSilently(Choice.isTopEventBounus);
        base.ShowChoice();
    }
}
