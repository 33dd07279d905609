using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The flag of the player's club. A tap tells how the clubs are doing.</summary>
public sealed class Home_Club : Component
{
    private Image ground = null!;
    private Image emblem = null!;

    /// <summary>Only a club of this term has its flag here.</summary>
    public Task Show()
    {
        var club = MasterDataStore.Instance.GetCurrentTermClubs().FirstOrDefault(static club => club.ID == PlayerDataStore.DataStore.Club.club_master_id);
        Object.IsOn = club != null;
        return club == null ? Task.CompletedTask : Task.WhenAll(
            ground.ShowSprite(DefineTexture.CA_CLUB, DefineTexture.FactionHomeImageLogoBg_SpriteName(club.image_id)),
            emblem.ShowSprite(DefineTexture.CA_CLUB, DefineTexture.FactionHomeImageLogo_SpriteName(club.image_id)));
    }

    public void OnTap()
    {
        if (MasterDataStore.Instance.GetCurrentClubTerm() is { } term && !MenuController.Instance.HeaderFooterLock)
            Dialog_WebView.Open(term.record_url, DefineTexts.INFO_TITLE);
    }
}
