/*
 * Gives shared labels one set of string keys, so users name a constant and don't repeat the
 * literal. The value is the key, and its spelling may differ from the constant's name. Constants
 * are copied into the code that uses them, so another assembly sees a changed key only after it is
 * built again.
 */
namespace Orvel.Game;

/// <summary>Keys of common labels.</summary>
public static class DefineCmnTexts
{
    public const string CONST_CMN_CANCEL = "Cmn_Cancel";
    public const string CONST_CMN_CLOSE = "Cmn_Close";
    public const string CONST_CMN_EXECT = "Cmn_Exect";
    public const string CONST_CMN_CM_LIMIT = "Cmn_CM_Limit";
    public const string CONST_CMN_HP = "Cmn_HP";
    public const string CONST_CMN_ATK = "Cmn_ATK";
    public const string CONST_CMN_TP = "Cmn_TA";
    public const string CONST_CMN_FILTER_ON = "Cmn_filter_on";
    public const string CONST_CMN_FILTER_OFF = "Cmn_filter_off";
    public const string CONST_CMN_SORT_UP = "Cmn_sort_up";
    public const string CONST_CMN_SORT_DOWN = "Cmn_sort_down";
    public const string CONST_CMN_FORMATION_ERROR_TITLE = "Cmn_FormationError_title";
    public const string CONST_CMN_FORMATION_ERROR_DETAILS = "Cmn_FormationError_details";
}
