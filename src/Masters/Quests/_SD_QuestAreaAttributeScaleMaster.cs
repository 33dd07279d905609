/*
 * Picks the bonus column for an attribute; an unknown attribute gives 0, which cannot raise the
 * result of GetEventBonus, since that starts at 0 and keeps the maximum.
 */
namespace Orvel.Masters;

public partial class _SD_QuestAreaAttributeScaleMaster
{
    public int OfAttribute(int attribute) => attribute switch
    {
        enemymaster_attribute_DEF.WIND => wind_value,
        enemymaster_attribute_DEF.THUNDER => thunder_value,
        enemymaster_attribute_DEF.WATER => water_value,
        enemymaster_attribute_DEF.FIRE => fire_value,
        enemymaster_attribute_DEF.TREE => tree_value,
        enemymaster_attribute_DEF.SOIL => soil_value,
        _ => 0,
    };
}
