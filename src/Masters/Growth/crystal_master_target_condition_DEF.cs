/*
 * Numbers the values of a crystal's target_condition. The elements at 1 to 6 and the weapons at 7
 * to 12 share one range, so a crystal names one or the other.
 */
namespace Orvel.Masters;

public class crystal_master_target_condition_DEF
{
    /// <summary>
    /// Also what a row gets that leaves the column out, as a missing int stays 0.
    /// </summary>
    public const int ALL = 0;
    public const int WIND = 1;
    public const int THUNDER = 2;
    public const int WATER = 3;
    public const int FIRE = 4;
    public const int TREE = 5;
    public const int SOIL = 6;
    /// <summary>
    /// From here to WAND the order is that of equipment_type_weapon_DEF, 6 higher: AXE is 2 there
    /// and 8 here.
    /// </summary>
    public const int SWORD = 7;
    public const int AXE = 8;
    public const int SPEAR = 9;
    public const int BOW = 10;
    public const int CLAW = 11;
    public const int WAND = 12;
}
