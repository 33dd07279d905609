using Orvel.Game;

namespace Orvel.Play.Tests.Gallery;

/// <summary>Stands in for a screen that opens behind the loading view.</summary>
public sealed class Menu_Others : MenuBasePlus
{
    public void OnAgain() => Manager_MenuAndDialog.Instance.CreateMenu<Menu_Others>(DefineOutGameUI.OTHERS);

    protected override void Init_Original()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_TypeBgMask = InitMenuData.TYPE_BGMASK.BLACK });
        MenuController.Instance.EndLoading(this);
    }
}
