/*
 * Fills one plate of the prize board with a player's name, title, figure and event bonus, and with
 * his prize if he has one. PrizeBoardView calls SetData for each plate, and later finds the plate
 * by PlayerId to pop a stamp on it.
 */
using System.Globalization;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>A player with what he is praised for.</summary>
public sealed class PlayerPrizeView : Component
{
    private readonly Image playerNameBackground = null!, playerTitle = null!, prizeIcon = null!;
    private readonly Label playerName = null!, prizeName = null!, prizeDescription = null!;
    private readonly SceneObject localPlayerMark = null!;
    private readonly Figure miniCharaLocator = null!;
    private readonly StampIconPresenter stampIcon = null!;
    private readonly EventSpecialPlus rewardBonus = null!;

    /// <summary>Of the server's account; 0 for a computer player.</summary>
    public long PlayerId { get; private set; }

    public void ShowStamp(int stamp) => stampIcon.Pop(stamp);

    public void SetData(CoopPlayerData player, _SD_CoopBattlePrizeMaster? prize, int value, EventBonus bonus, bool isLocal)
    {
        var (masters, sprites) = (MasterDataStore.Instance, Resources.Sprites);
        PlayerId = player.multiPlayPlayer.IsHuman ? player.multiPlayPlayer.player_id : 0;
        playerName.Text = player.name.AsPlain();
        localPlayerMark.IsOn = isLocal;
        // Seats count from 0, the boards from 1.
        playerNameBackground.Sprite = sprites.Find(DefineTexture.COOP_AWARD_PLAYER_NAME_BOARD(player.playerNumber + 1));
        playerTitle.Sprite = sprites.Find(DefineTexture.PLAYER_TITLE_SPRITE_NAME(masters.GetPlayerBadgeMaster(player.multiPlayPlayer.title_id)?.player_title_icon ?? 1));
        miniCharaLocator.ShowMiniature(player);
        // Members without a share add 0: shares of 10 and 20 in a party of three make 30.
        rewardBonus.TryDrawValue(isEffecting: true, player.Members.Sum(x => bonus.TryGetValue(x.chara, out var share) ? share : 0));
        // Without a prize the three fields below keep what they had; all above is already drawn.
        if (prize == null)
            return;
        prizeIcon.Sprite = sprites.Find(DefineTexture.COOP_AWARD_ICON_SPRITE_NAME(prize.prize_rank));
        prizeName.Text = prize.name;
        // The value fills {0} of the label, so "{0} times" with 12 reads "12 times"; without a
        // label the text is empty. The label holds line breaks as a backslash and an n, which
        // become real ones here.
        prizeDescription.Text = string.Format(CultureInfo.InvariantCulture, masters.FindCoopBattlePrizeLabelMasterByPrizeType(prize.prize_type)?.label_format ?? "", value).Replace("\\n", "\n");
    }
}
