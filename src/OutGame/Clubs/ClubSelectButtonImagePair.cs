/*
 * Fills one row of the club list with the club's name and starts loading its banner without
 * waiting, so the name can stand there before the picture.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A club to choose.</summary>
public sealed class ClubSelectButtonImagePair : Row<_SD_ClubMaster>
{
    private Image clubBannerImage = null!;
    private Label _name = null!;

    protected override void Show(_SD_ClubMaster club)
    {
        _name.Text = club.name;
        clubBannerImage.ShowSprite(DefineTexture.CA_CLUB, DefineTexture.FactionImageChoice_SpriteName(club.image_id)).Forget(this);
    }
}
