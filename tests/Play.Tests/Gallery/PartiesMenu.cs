using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Gallery;

/// <summary>The player's parties, as formation, briefing and online battles show them.</summary>
public sealed class PartiesMenu : MenuBasePlus
{
    private FormationSelectUI _parties = null!;

    protected override void Init_Original()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.FORMATION });
        _parties.Init(new(new EventBonus(QuestAreaId: 0), new EnemyWeakness(WeekAttribute: 3, WeekWeapon1: 1, WeekWeapon2: 0)));
    }
}
