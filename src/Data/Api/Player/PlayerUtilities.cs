using Orvel.Masters;
using Orvel.Messages;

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
    public static bool CheckCountOver_Weapon(PlayerData player) => IsOver(player, equipment_category_DEF.WEAPON);

    /// <inheritdoc cref="CheckCountOver_Weapon"/>
    public static bool CheckCountOver_Armors(PlayerData player) => IsOver(player, equipment_category_DEF.ARMOR);

    /// <inheritdoc cref="CheckCountOver_Weapon"/>
    public static bool CheckCountOver_Accessories(PlayerData player) => IsOver(player, equipment_category_DEF.ACCESSORY);

    private static bool IsOver(PlayerData player, int category) =>
        player.Equipments.Values.Count(equipment => equipment.MasterData?.equipment_category == category) >= Limits.EquipmentOfOneCategory;
}
