/*
 * Shows the player's parties in two kinds of view, and a grid of character cards. Init fills only
 * the full selection; OnLow and OnCharacters switch views by turning scene objects on and off, and
 * fill theirs when called.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Gallery;

/// <summary>The player's parties, as formation, briefing and online battles show them.</summary>
[Screen("Gallery/Menu_Parties")]
public sealed class PartiesMenu : Menubase
{
    private FormationSelectUI _parties = null!;
    private FormationSelectUI_ShowOnly _low = null!;
    private SceneObject _cards = null!;
    private CharacterCard _card = null!;
    private SkillEffectList[] _effects = [];

    /// <summary>Shows all characters, as lists do.</summary>
    public void OnCharacters()
    {
        (_parties.Object.IsOn, _low.Object.IsOn, _cards.IsOn) = (false, false, true);
        // First throws if the player does not own this armour, so the menu needs the data that
        // Veteran arranges.
        SkillEffectList.SetDatas(EquipDataCalculator.GetCurrentEquipIconDataAll().Values.First(static x => x.masterID == Veteran.Armor), _effects);
        foreach (var (place, character) in CharacterDataCalculator.GetCurrentHaveCharacterData().Values.Take(8).Index())
        {
            var card = _card.Copy(_cards);
            card.Object.IsOn = true;
            // Four cards to a row: place 5 lands in column 1, row 1, shifted by (236, -290).
            card.Object.Position += new Vector2(place % 4 * 236, place / 4 * -290);
            card.SetData(character);
            // The modes 0 to 4 take turns, so the last three of eight cards repeat 0 to 2.
            card.DrawStatus((CharacterCard.ViewMode)(place % 5));
        }
    }

    public void OnLow()
    {
        (_parties.Object.IsOn, _low.Object.IsOn) = (false, true);
        _low.Init(default);
    }

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.FORMATION });
        _parties.Init(new(new EventBonus(QuestAreaId: 201), new EnemyWeakness(WeekAttribute: 3, WeekWeapon1: 1, WeekWeapon2: 0)));
    }
}
