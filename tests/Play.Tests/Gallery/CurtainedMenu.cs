using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Gallery;

/// <summary>Stands in for a screen that opens behind the loading view; it names the player's characters in their order.</summary>
[Screen("Gallery/Menu_Curtained", IsCurtained = true)]
public sealed class CurtainedMenu : Menubase
{
    private SortFilterControl_BuildUpCharacter _sorting = null!;
    private Label _names = null!;

    /// <summary>Happens while the menu is being set up, which then never ends.</summary>
    public Action? Mishap { get; set; }

    public void OnAgain() => Manager_MenuAndDialog.Instance.CreateMenu<CurtainedMenu>();

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_TypeBgMask = InitMenuData.TYPE_BGMASK.BLACK });
        var characters = CharacterDataCalculator.GetCurrentHaveCharacterData().Values;
        _sorting.Init(null, characters, choice => _names.Text = string.Join('\n', choice.SortFilter(characters).Select(static x => $"{x.characterName} {x.level}")));
        if (Mishap == null)
            MenuController.Instance.EndLoading(this);
        Mishap?.Invoke();
    }
}
