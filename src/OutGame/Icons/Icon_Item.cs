/*
 * Shows an item or a title through the base class without waiting for the sprites, and keeps
 * neither the record nor a tap handler.
 */
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>An item or a title.</summary>
public class Icon_Item : Icon_Base
{
    public void SetData(_SD_ItemMaster item) => ShowItem(item).Forget(this);

    public void SetData(_SD_PlayerBadgeMaster title) => ShowTitle(title).Forget(this);

    public void SetItemData(_SD_ItemMaster item) => SetData(item);

    public void SetPlayerTitleItemData(_SD_PlayerBadgeMaster title) => SetData(title);
}
