/*
 * Shows a reward by finding the master that fits its category and handing it to the matching
 * display method of the base. SetData starts SetDataAsync without waiting; SetDataAsync updates
 * the count and calls Bind only if the reward itself has changed. The last data is kept in _data,
 * both for that comparison and for OnClickItem, which opens the details.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>A reward of any kind. A tap tells more about it, where the prefab lets it.</summary>
public class Icon_Reward : Icon_Base
{
    private Label? count;

    private Data? _data;

    public void SetData(Data data, Action? loaded = null) => SetDataAsync(data, loaded).Forget(this);

    /// <summary>Ends when the reward is to be seen, with false when it is not.</summary>
    public async Task<bool> SetDataAsync(Data data, Action? loaded = null)
    {
        // The count is left out of the comparison, so going from 5 to 6 of the same item rewrites
        // the label without loading the picture again.
        var isShown = _data is { } shown && (shown.MasterID, shown.Category) == (data.MasterID, data.Category);
        _data = data;
        // Counts of 1 or less show no number, which lets callers pass 0 to hide it. A prefab may
        // have no count label at all.
        count?.Text = data.Count > 1 ? $"×{data.Count:N0}" : "";
        if (!isShown)
            return await Bind(data, loaded);
        loaded?.Invoke();
        return true;
    }

    public void OnClickItem()
    {
        // A tap before data has been set does nothing.
        if (_data is { } shown)
            ItemDetail.Open(shown.Category, shown.MasterID);
    }

    private Task<bool> Bind(Data data, Action? loaded)
    {
        var masters = MasterDataStore.Instance;
        Task<bool>? binding = data.Category switch
        {
            ITEM_CATEGORY.EQUIPMENT => masters.GetEquipmentData(data.MasterID) is { } piece ? ShowEquipment(piece, loaded) : null,
            ITEM_CATEGORY.CHARACTER => masters.GetCharaData(data.MasterID) is { } chara ? ShowCharacter(chara, loaded) : null,
            ITEM_CATEGORY.TITLE => masters.GetPlayerBadgeMaster(data.MasterID) is { } title ? ShowTitle(title, loaded) : null,
            _ => masters.GetItemData(data.MasterID) is { } item ? ShowItem(item, loaded) : null,
        };
        // With no master there is nothing to load, but loaded is still called so that whoever
        // waits for it can go on; the result is then false.
        if (binding == null)
            loaded?.Invoke();
        return binding ?? Task.FromResult(false);
    }

    public readonly record struct Data(int MasterID, ITEM_CATEGORY Category, int Count)
    {
        /// <summary>
        /// Looks in the same master as Bind does for the category; a missing row gives an empty
        /// name.
        /// </summary>
        public string Name => Category switch
        {
            ITEM_CATEGORY.EQUIPMENT => MasterDataStore.Instance.GetEquipmentData(MasterID)?.equipment_name,
            ITEM_CATEGORY.CHARACTER => MasterDataStore.Instance.GetCharaData(MasterID)?.ShownName,
            ITEM_CATEGORY.TITLE => MasterDataStore.Instance.GetPlayerBadgeMaster(MasterID)?.player_title_name,
            _ => MasterDataStore.Instance.GetItemData(MasterID)?.ShownName,
        } ?? "";
    }
}
