/*
 * Draws one record on the icon: texts and rarity at once, the sprites when they have loaded. Draw
 * chooses between ShowEquipment and ShowStack, awaits LoadSprites and then sets the pictures with
 * ShowSprites. Loaded pictures stay in the record, so drawing it again need not fetch them anew.
 * The counter _binds ties each run to its record, since the icon can be given another one while a
 * load is under way.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

public partial class ItemIcon
{
    private async Task<bool> Draw(ItemIconData? record, bool turnOffRarity, bool forceTurnOnRarity, bool keepDisplaying)
    {
        // Counted up for an empty record too, so that an older load which ends later sees another
        // number and leaves the icon alone.
        var bind = ++_binds;
        if (record is not { masterID: not 0 })
        {
            // An empty place counts as loaded as well, so whoever waits for the callback gets it.
            LoadedCallBack?.Invoke();
            SetEmpty();
            return false;
        }
        DATA = record;
        DisplayItemEmpty(false);
        // Unless the old picture is to stay, it is hidden until the new one is there, or it would
        // stand beside the new record's texts.
        itemImage?.IsOn = keepDisplaying;
        if (!keepDisplaying)
            itemCustomRank?.Hide();
        if (record.itemType == ItemIconType.Equip)
            ShowEquipment(record, turnOffRarity, forceTurnOnRarity);
        else
            ShowStack(record);

        isLock = true;
        var hasPicture = await LoadSprites(record);
        // A run that was overtaken, or whose icon is gone, ends without drawing, unlocking or
        // calling back.
        if (bind != _binds || !this.IsAlive())
            return false;
        isLock = false;
        ShowSprites(record, hasPicture);
        LoadedCallBack?.Invoke();
        return hasPicture;
    }

    private void ShowStack(ItemIconData record)
    {
        // Comes first, for ShowRarity needs the rarity that this may fill in.
        FillFromMaster(record);
        itemCustomRank?.Hide();
        ShowBox(itemLevelText, false);
        ShowRarity(record.itemRarity);
        ShowQuantity(record.itemnum, record, record.itemNoAddSymbol);
    }

    private void ShowEquipment(ItemIconData record, bool turnOffRarity, bool forceTurnOnRarity)
    {
        if (MathfOrvel.TryClamp(record.itemlevel, 1, 10, out var rank))
        {
            Log.Error($"装備のランクが異常です:{record.itemlevel}から{rank}に変更します");
            // Written back because the rank's sprite is later chosen by itemlevel, not by the
            // local rank: a level of 12 becomes 10, a level of 0 becomes 1.
            record.itemlevel = rank;
        }
        // With neither flag both objects stay as they are; with both flags, turning off wins.
        if (turnOffRarity || forceTurnOnRarity)
        {
            itemCustomRank?.Object.IsOn = !turnOffRarity;
            itemRarityFrame?.IsOn = !turnOffRarity;
        }
        ShowRarity(record.itemRarity);
        ShowBox(itemNumText, false);
        // A level is shown only for a piece that the player owns.
        ShowBox(itemLevelText, record.userItemID != 0);
        itemLevelText?.Text = $"{rank}";
        SetStatusView(m_equipStatusViewMode);
    }

    private static void FillFromMaster(ItemIconData record)
    {
        // If either the name or the rarity is missing, both are read again. Without a master
        // record the name becomes empty and the rarity 1.
        if (record.itemName != null && record.itemRarity != 0)
            return;
        var masters = MasterDataStore.Instance;
        (record.itemName, record.itemRarity) = record.itemType switch
        {
            ItemIconType.PlayerBadge when masters.GetPlayerBadgeMaster(record.masterID) is { } title => (title.player_title_name, title.player_title_rarity),
            ItemIconType.Character when masters.GetCharaData(record.masterID) is { } chara => (chara.ShownName, chara.awaken_num),
            ItemIconType.Stack or ItemIconType.CharacterSoul or ItemIconType.none when masters.GetItemData(record.masterID) is { } item => (item.ShownName, item.rarity),
            _ => ("", 1),
        };
    }

    /// <summary>
    /// Fetches only what the icon has a place for and the record lacks. An icon without an
    /// itemImage counts as having its picture.
    /// </summary>
    private async Task<bool> LoadSprites(ItemIconData record)
    {
        if (itemImage != null && record.itemTexture == null && GetIconPathSet(record) is { } picture)
            record.itemTexture = await LoadSprite(picture, record.masterID);
        if (itemBackImage != null && !TrySetLoadedRarityFrame(record))
            await LoadRarityFrame(record);
        if (itemCustomRank != null && record.itemType == ItemIconType.Equip)
            record.itemCustomRankTexture ??= await LoadSprite(RankSource(record.itemlevel), record.masterID);
        return itemImage == null || record.itemTexture != null;
    }

    private void ShowSprites(ItemIconData record, bool hasPicture)
    {
        itemImage?.IsOn = true;
        itemImage?.Sprite = record.itemTexture;
        itemEmptyObj?.IsOn = !hasPicture;
        TrySetLoadedRarityFrame(record);
        if (record.itemType == ItemIconType.Equip)
            itemCustomRank?.SetCustomRank(record.itemlevel, record.itemCustomRankTexture);
    }

    private void ShowRarity(int rarity)
    {
        // Rarity 3 turns on the first three images and turns off the rest.
        for (var i = 0; i < rarityImages.Length; i++)
            rarityImages[i].IsOn = i < rarity;
    }

    private void ShowQuantity(int count, ItemIconData record, string prefix)
    {
        var most = GetItemIconDispMax(record);
        // If the limit is 9,999, a count of 12,000 with the prefix x reads x9,999 in the overflow
        // colour, while 9,999 itself keeps the usual one. A count below 1 gives an empty text,
        // which hides the box.
        ShowQuantity(count < 1 ? "" : $"{prefix}{Math.Min(count, most):#,0}", count > most);
    }

    private void ShowQuantity(string text, bool isOverflown)
    {
        ShowBox(itemNumText, text != "");
        itemNumText?.Text = text;
        itemNumText?.Color = DefineFontColor.GetFontColor(isOverflown ? DefineFontColor.FontColor.ORVEL_OVERFLOW : DefineFontColor.FontColor.ORVEL_WHITE).Color;
    }

    /// <summary>A text goes with the ground that it stands on.</summary>
    private static void ShowBox(Label? text, bool isShown) => text?.Object.Parent!.IsOn = isShown;
}
