namespace Orvel.Masters;

/// <summary>The bonus that an area gives to characters by attribute.</summary>
public class _SD_QuestAreaAttributeScaleMaster
{
    public int ID;
    public int quest_area_master_id;
    public int wind_value;
    public int thunder_value;
    public int water_value;
    public int fire_value;
    public int tree_value;
    public int soil_value;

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
