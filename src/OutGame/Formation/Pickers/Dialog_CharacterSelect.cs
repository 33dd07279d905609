using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;
using SortChoice = Orvel.OutGame.Dialog_FormationCharacter_SortFilter.Sort_and_FilterData;

namespace Orvel.OutGame;

/// <summary>Chooses the character for a place in the party. A long tap tells all about one.</summary>
[Screen(DefineOutGameUI.DIALOG_CARACTER_SELECT)]
public sealed class Dialog_CharacterSelect : Dialogbase, ICountApprover
{
    private CharacterSelectListScrollView scrollView = null!;
    private SortFilterControl_FormationCharacter _sorting = null!;
    private IReadOnlySet<long> _assigned = new HashSet<long>();
    private long _selected;
    private EventBonus _bonus;
    private Func<IReadOnlyCollection<CharacterCardData>> _characters = static () => [];

    public int RunCount { get; set; }

    /// <param name="assigned">Who stands in the party.</param>
    /// <param name="selected">Who stands in the place; 0 for nobody.</param>
    /// <param name="characters">Gives them as they are now.</param>
    public void SetData(IReadOnlySet<long> assigned, long selected, EventBonus bonus, Func<IReadOnlyCollection<CharacterCardData>> characters, Action<CharacterCardData> chosen)
    {
        (_assigned, _selected, _bonus, _characters) = (assigned, selected, bonus, characters);
        scrollView.Init(card =>
        {
            if (card.DATA!.userID != selected)
                chosen(card.DATA);
            Hide();
        }, card => this.RunAlone(() => ShowDetail(card.DATA!)));
        _sorting.Bonus = bonus;
        _sorting.Init(this, characters(), choice => Show(choice, top: 0));
    }

    public override void BackKey()
    {
        if (this.IsApproval())
            Hide();
    }

    private void Show(SortChoice choice, float top) => scrollView.SetCharactersDataByFormation(
        choice.SortFilter(_characters(), _bonus), _assigned, _selected, _bonus, choice.GetViewMode(), top).Forget(this);

    /// <summary>The character may have grown when the player comes back.</summary>
    private async Task ShowDetail(CharacterCardData character)
    {
        await Manager_MenuAndDialog.Instance.ShowMenu<OutGame_CharacterDetailUI>(menu => menu.SetData(character));
        Show(_sorting.CurrentSortFilterData, scrollView.TopIndex);
    }
}
