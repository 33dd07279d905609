/*
 * Lays out the rewards of one gacha in two parts, either of which is hidden when it has nothing to
 * show. SetData reads both reward lists, computes the height of each part and of the frame around
 * them, then fills the list of draw rewards and copies an icon for each friend.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>All that a gacha gives for numbers of draws and for its featured friends, and what of it the player has already.</summary>
[Screen(DefineOutGameUI.DIALOG_GACHA_STEPBONUS_DETAIL)]
public sealed class Dialog_StepBonus_Detail : Dialog_OneButton
{
    private const int MAX_ROLL_BONUS = 6, MAX_PICKUP_BONUS = 6, FriendsInARow = 3;
    private const float HeightWithoutParts = 286, HeightOfTitle = 58, HeightOfRow = 146, HeightWithoutFriends = 102, HeightOfFriends = 158;

    /// <summary>
    /// Indexed by place / FriendsInARow; six friends at most, three in a row, need two entries.
    /// </summary>
    private readonly List<SceneObject> _rowsOfFriends = [];

    private SceneObject dialogFlame = null!;
    private SceneObject rollRewardBaseObj = null!;
    private GachaBonusItemList_ScrollView gachaBonusItemScrollView = null!;
    private SceneObject pickUpRewardBaseObj = null!;
    private Gacha_Bonus_Icon_Both pickUpRewardItemPrefab = null!;

    public void SetData(_SD_GachaCoreMaster gacha)
    {
        var draws = MasterDataStore.Instance.GetGachaRollRewards(gacha.ID);
        _SD_GachaPickupRewardMaster[] friends = [.. MasterDataStore.Instance.GetGachaPickupRewards(gacha.ID).Take(MAX_PICKUP_BONUS)];
        (rollRewardBaseObj.IsOn, pickUpRewardBaseObj.IsOn) = (draws.Length > 0, friends.Length > 0);

        // Four rewards take 58 + 146 * 4 = 642. More than six add no height, but the list still
        // gets them.
        var heightOfDraws = draws.Length == 0 ? 0 : HeightOfTitle + HeightOfRow * Math.Min(draws.Length, MAX_ROLL_BONUS);
        // Chunk rounds up to whole rows: five friends make two, so 102 + 158 * 2 = 418.
        var heightOfFriends = friends.Length == 0 ? 0 : HeightWithoutFriends + HeightOfFriends * friends.Chunk(FriendsInARow).Count();
        SetHeight(rollRewardBaseObj, heightOfDraws);
        SetHeight(pickUpRewardBaseObj, heightOfFriends);
        SetHeight(dialogFlame, HeightWithoutParts + heightOfDraws + heightOfFriends);
        if (draws.Length > 0)
            gachaBonusItemScrollView.SetData(draws).Forget(this);
        foreach (var (place, friend) in friends.Index())
            ShowFriend(friend, _rowsOfFriends[place / FriendsInARow]);
    }

    private void ShowFriend(_SD_GachaPickupRewardMaster friend, SceneObject row)
    {
        row.IsOn = true;
        var icon = pickUpRewardItemPrefab.Copy(row);
        // The copy is switched on by itself, so the template may stay off.
        icon.Object.IsOn = true;
        icon.Show(friend);
    }

    private static void SetHeight(SceneObject part, float height) => part.Rectangle!.Size = new Vector2(part.Rectangle.Size.X, height);
}
