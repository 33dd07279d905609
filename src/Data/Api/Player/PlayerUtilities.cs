using Orvel.Masters;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.Game;

public static class PlayerUtilities
{
    /// <summary>How many presents waited when the server was last asked.</summary>
    public static int PresentBoxCount { get; private set; }

    public static void UpdatePresentBoxCount(GetPresentResult result)
    {
        PresentBoxCount = result.present_list?.Count ?? 0;
        OutGameUserData.Instance.UpDateData();
    }

    /// <summary>Whether there are so many weapons that no quest starts.</summary>
    public static bool CheckCountOver_Weapon(PlayerData player) => CountTooMany(player, EQUIP_CATEGORY.WEAPONS) > 0;

    /// <inheritdoc cref="CheckCountOver_Weapon"/>
    public static bool CheckCountOver_Armors(PlayerData player) => CountTooMany(player, EQUIP_CATEGORY.ARMORS) > 0;

    /// <inheritdoc cref="CheckCountOver_Weapon"/>
    public static bool CheckCountOver_Accessories(PlayerData player) => CountTooMany(player, EQUIP_CATEGORY.ACCESSORIES) > 0;

    /// <summary>How many pieces of a category have to go before a quest starts.</summary>
    public static int CountTooMany(PlayerData player, EQUIP_CATEGORY category) =>
        Math.Max(0, player.Equipments.Values.Count(equipment => equipment.MasterData?.equipment_category == (int)category) - Limits.EquipmentOfOneCategory + 1);
}
