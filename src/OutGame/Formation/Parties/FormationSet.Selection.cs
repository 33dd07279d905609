using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Which party the player has chosen last. Every kind of battle shares the choice.</summary>
public sealed partial class FormationSet
{
    public const int CONST_TEAM_COUNT = PlayerData.MAX_FORMATION_LENGTH;
    public const string KEY_SOLO_FORMATION_LASTSELECT_INDEX = "SOLO_FORMATION_LASTSELECT";

    /// <summary>From 0; the party's number is one more. A value below 0 changes nothing.</summary>
    public static int LastSelectSoloIndex
    {
        get => Math.Max(CommonPlayerPrefs.GetInt(KEY_SOLO_FORMATION_LASTSELECT_INDEX), 0);
        set
        {
            if (value >= 0)
                CommonPlayerPrefs.SetInt(KEY_SOLO_FORMATION_LASTSELECT_INDEX, value);
        }
    }

    /// <inheritdoc cref="LastSelectSoloIndex"/>
    public static int LastSelectMatchIndex
    {
        get => LastSelectSoloIndex;
        set
        {
            if (value < 0)
                return;
            Log.Error("[S-Inオミット] 対戦専用編成は使用できません");
            LastSelectSoloIndex = value;
        }
    }

    public static int GetLastSelectFormationIndex() => LastSelectSoloIndex;

    public static void SaveLastSelectFormationIndex(int value) => LastSelectSoloIndex = value;

    /// <summary>Hears of every choice.</summary>
    public Action<int>? DelegateChangedLastSelectSoloIndex { get; set; }

    public void SaveLastSelectIndex(int index)
    {
        SaveLastSelectFormationIndex(index);
        DelegateChangedLastSelectSoloIndex?.Invoke(index);
    }

    public static int GetUseFormationGameType() => (int)DefineEtc.FORMASION_KIND.NORMAL;

    public static int GetUseFormationLength() => FormationSetData.CONST_TEAM_MEMBARS;
}
