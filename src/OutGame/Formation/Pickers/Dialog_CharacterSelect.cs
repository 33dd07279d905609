using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>Chooses the character for a place in the party. A long tap tells all about one.</summary>
[Screen(DefineOutGameUI.DIALOG_CARACTER_SELECT)]
public sealed class Dialog_CharacterSelect : Dialogbase, ICountApprover
{
    private CharacterSelectListScrollView scrollView = null!;
    private SortFilterControl_FormationCharacter _sorting = null!;

    public int RunCount { get; set; }

    /// <param name="assigned">Who stands in the party.</param>
    /// <param name="selected">Who stands in the place; 0 for nobody.</param>
    /// <param name="characters">By their ids.</param>
    public void SetData(IReadOnlySet<long> assigned, long selected, EventBonus bonus, IReadOnlyDictionary<long, CharacterCardData> characters, Action<CharacterCardData> chosen)
    {
        scrollView.Init(card =>
        {
            if (card.DATA!.userID != selected)
                chosen(card.DATA);
            Hide();
        }, card => ShowDetail(card.DATA!));
        _sorting.Bonus = bonus;
        _sorting.Init(this, [.. characters.Values], choice =>
            scrollView.SetCharactersDataByFormation(choice.SortFilter(characters.Values, bonus), assigned, selected, bonus, choice.GetViewMode()).Forget(this));
    }

    public override void BackKey()
    {
        if (this.IsApproval())
            Hide();
    }

    private void ShowDetail(CharacterCardData character) => Manager_MenuAndDialog.Instance.CreateMenu<OutGame_CharacterDetailUI>();
}
