/*
 * Lists characters in rows of cards and dresses each card for the purpose in Menu. Both public
 * setters end in SetCharactersData, which notes menu and view and cuts the characters into slices
 * as wide as a row. Show then fills a row and sets callbacks, bonus, status and marks from the
 * fields, so Init has to come before the data.
 */
using Orvel.Game;
using static Orvel.OutGame.CharacterCard;

namespace Orvel.OutGame;

/// <summary>All characters, to choose one: for a party, or to grow.</summary>
public sealed class CharacterSelectListScrollView : RowList<CharacterSelectListScrollItem, ArraySegment<CharacterCardData>>
{
    private Action<CharacterCard>? _tap, _longTap;
    private IReadOnlySet<long> _assigned = new HashSet<long>();
    private long _selected;
    private EventBonus _bonus;
    private ViewMode _view;

    /// <summary>What the player wants to do with the characters.</summary>
    public enum MenuType
    {
        Formation = 0,
        LevelUp = 1,
        Awakening = 2,
        SkillBoard = 3,
    }

    public MenuType Menu { get; private set; }

    public void Init(Action<CharacterCard> tap, Action<CharacterCard> longTap) => (_tap, _longTap) = (tap, longTap);

    /// <param name="assigned">Who stands in the party.</param>
    /// <param name="selected">Who stands in the place for which somebody is chosen.</param>
    public Task SetCharactersDataByFormation(IEnumerable<CharacterCardData> characters, IReadOnlySet<long> assigned, long selected, EventBonus bonus, ViewMode view, float top = 0)
    {
        (_assigned, _selected, _bonus) = (assigned, selected, bonus);
        // The fields above are set before this call because Show reads them for each row it draws.
        return SetCharactersData(characters, MenuType.Formation, view, top);
    }

    /// <summary>
    /// Leaves party, selection and bonus as they are; Show still uses them, whatever the menu.
    /// </summary>
    public Task SetCharactersDataByBuildUp(IEnumerable<CharacterCardData> characters, MenuType menu, ViewMode view, float top = 0) => SetCharactersData(characters, menu, view, top);

    protected override void Show(CharacterSelectListScrollItem row, ArraySegment<CharacterCardData> characters)
    {
        base.Show(row, characters);
        // Zip stops at the shorter side, so the switched-off cards of a short row are left alone.
        foreach (var (card, character) in row.Cards.Zip(characters))
        {
            (card.onClick_callback, card.onLongTap_callback) = (_tap, _longTap);
            _bonus.TryGetValue(character, out var bonus);
            card.SetViewEventBonus(bonus, isEffecting: true, isSupport: false);
            card.DrawStatus(_view);
            ShowMarks(card, character);
        }
        row.ShowAssigned(_assigned, _selected);
    }

    private Task SetCharactersData(IEnumerable<CharacterCardData> characters, MenuType menu, ViewMode view, float top)
    {
        (Menu, _view) = (menu, view);
        // The characters are copied into a collection of their own first, and the slice width
        // comes from the number of cards in the row prefab.
        return SetData(new SegmentSlicer<CharacterCardData>([.. characters], cellPrefab.Cards.Count), top: top);
    }

    private void ShowMarks(CharacterCard card, CharacterCardData character)
    {
        // Each mark is set to on or off every time, so a card that showed another character or
        // menu does not keep an old one.
        card.DisplayLvMax(Menu == MenuType.LevelUp && character.IsLevelMax);
        card.DisplayCanAwakening(Menu == MenuType.Awakening && character.CanAwaking);
        card.DisplayAwakeningLimit(Menu == MenuType.Awakening && character.IsRarityMax);
        card.DisplayMasterSkill(Menu == MenuType.SkillBoard && character.MasteredSkillBoard());
        // Only the awakening menu blocks a tap, and only for a character already at the highest
        // rarity.
        card.OnClick_Active = Menu != MenuType.Awakening || !character.IsRarityMax;
    }
}
