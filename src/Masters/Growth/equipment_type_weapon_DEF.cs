/*
 * Numbers the weapon types from 1. Crystal conditions count SWORD to WAND differently, so the two
 * must not be compared directly.
 */
namespace Orvel.Masters;

public class equipment_type_weapon_DEF
{
    public const int SWORD = 1;
    public const int AXE = 2;
    public const int SPEAR = 3;
    public const int BOW = 4;
    public const int CLAW = 5;
    public const int WAND = 6;
    public const int OTHER = 7;
    public const int OTHER2 = 8;
}
