/*
 * Keeps the names under which sort and filter choices, the options and the log of notices are
 * saved, so that reading and writing use the same text. The value counts, not the name of the
 * constant: after a change to a value the game looks for another file and no longer finds what was
 * saved under the old one.
 */
namespace Orvel.Game;

/// <summary>Names of the files that the game saves.</summary>
public static class DefineLocalData
{
    public const string CONST_ITEM_SORT_FILTER = "Sort_Filter_Item";
    public const string CONST_ITEM_SORT_FILTER_IN_POWERUP = "Sort_Filter_Item_In_PowerUp";
    /// <summary>
    /// Ends in "_Sell" without the "In_" that the power-up name has.
    /// </summary>
    public const string CONST_ITEM_SORT_FILTER_IN_SELL = "Sort_Filter_Item_Sell";
    public const string CONST_SORTFILTER_BULIDUP_CHARACTER = "SortFilter_BuildUpCharacter";
    /// <summary>
    /// The item names above begin with this same text, so files must be matched by their whole
    /// name, not by how they begin.
    /// </summary>
    public const string CONST_CHARA_SORT_FILTER = "Sort_Filter";
    public const string CONST_SORTFILTER_MATERIAL = "SortFilter_Material";
    public const string CONST_SORTFILTER_COMMONITEM = "SortFilter_CommonItem";
    public const string CONST_SORTFILTER_CHARASOUL = "SortFilter_CharaSoul";
    public const string CONST_SORTFILTER_EQUIPMENT = "SortFilter_Equipment";
    public const string CONST_SORTFILTER_FORMATION_EQUIPMENT = "SortFilter_FormationEquipment";
    public const string CONST_SORTFILTER_FRIEND_FOLLOW = "SortFilter_Friend_Follow";
    public const string CONST_SORTFILTER_FRIEND_FOLLOWER = "SortFilter_Friend_Follower";
    public const string CONST_SORTFILTER_FRIEND_FRIEND = "SortFilter_Friend_Friend";
    public const string CONST_OPTION_SETTING = "OptionSetting";
    public const string CONST_EVENT_NOTICE_LOG = "orvel_system_notice_log";
}
