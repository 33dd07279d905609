/*
 * Draws a title's picture and its two marks from a Data record. Menu_PlayerTitle owns the records
 * and changes their flags; that alone redraws nothing, since the marks are set in Show, so the
 * list has to be refreshed.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A title that the player holds.</summary>
public sealed class PlayerTitleIcon : Row<PlayerTitleIcon.Data>
{
    private Image mainImage = null!;
    private SceneObject selectDisplayObject = null!;
    private SceneObject newMarkObject = null!;

    protected override void Show(Data title)
    {
        mainImage.ShowTitle(title.Master.ID).Forget(this);
        (selectDisplayObject.IsOn, newMarkObject.IsOn) = (title.IsSelected, title.IsNew);
    }

    public sealed class Data(_SD_PlayerBadgeMaster master)
    {
        public _SD_PlayerBadgeMaster Master => master;

        public bool IsSelected { get; set; }

        /// <summary>The player has not looked at it yet.</summary>
        public bool IsNew { get; set; }
    }
}
