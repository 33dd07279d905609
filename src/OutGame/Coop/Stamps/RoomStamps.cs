using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Rooms;

namespace Orvel.OutGame;

/// <summary>The pictures by which players in a room talk to each other.</summary>
public static class RoomStamps
{
    /// <summary>So many can be chosen from.</summary>
    public const int MAX_STAMP_VIEW = 6;

    private const string Key = "STAMP";

    /// <summary>Those that the player has.</summary>
    public static IEnumerable<_SD_ItemMaster> Own => MasterDataStore.Instance.GetItemDataByType(itemmaster_item_type_DEF.STAMP)
        .Where(static x => PlayerDataStore.DataStore.Items.ContainsKey(x.ID)).OrderBy(static x => x.ID);

    /// <summary>Those that the player offers, by their places; 0 is an empty one. Until he has chosen any, they are the first that he has.</summary>
    public static int[] Chosen
    {
        get
        {
            var chosen = PlayerDataStore.DataStore.Player.stamp_formation?.Select(static x => x ?? 0) ?? Own.Select(static x => x.ID);
            return [.. chosen.Concat(new int[MAX_STAMP_VIEW]).Take(MAX_STAMP_VIEW)];
        }
    }

    /// <summary>None for an empty place.</summary>
    public static Sprite? PictureOf(int stamp) => stamp != 0 && MasterDataStore.Instance.GetItemData(stamp) is { } item
        ? Resources.Sprites.Find(DefinePaths.STAMPS_ICON_SPRITEATLAS_SpriteName(item.image_id))
        : null;

    public static void Send(int stamp) => RoomNetwork.Client.LocalPlayer.SetCustomProperties(new() { [Key] = stamp });

    /// <summary>Tells of stamps as long as the owner is there: who has sent one, and which.</summary>
    public static void Tell(Component owner, Action<long, int> receive)
    {
        var receiver = new Receiver(owner, receive);
        RoomNetwork.Client.Add(receiver);
        owner.EndToken.Register(() => RoomNetwork.Client.Remove(receiver));
    }

    private sealed class Receiver(Component owner, Action<long, int> receive) : IRoomCallbacks
    {
        bool IRoomCallbacks.IsListening => owner.IsAlive();

        void IRoomCallbacks.OnPlayerPropertiesUpdate(RoomPlayer player, PropertyTable changes)
        {
            if (changes.ContainsKey(Key))
                receive(player.GetPlayerId(), changes.Get<int>(Key));
        }
    }
}
