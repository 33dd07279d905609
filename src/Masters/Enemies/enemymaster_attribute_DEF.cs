/*
 * Numbers the attributes of enemies from 1 to 6; 0 has no name here.
 */
namespace Orvel.Masters;

public class enemymaster_attribute_DEF
{
    public const int WIND = 1;
    public const int THUNDER = 2;
    public const int WATER = 3;
    public const int FIRE = 4;
    public const int TREE = 5;
    public const int SOIL = 6;
}
