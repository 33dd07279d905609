/*
 * Shows the current stamina as text and bar, and builds one row for each way of recovery from a
 * template, passing the callback for a choice on to the row.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The player's stamina, and all ways to recover it.</summary>
public sealed class RecoveryStamina_Select_ScrollView : Component
{
    private readonly Label _stamina = null!, _interval = null!;
    private readonly Image _bar = null!;
    private readonly RecoveryStamina_Select_ScrollItem _rowTemplate = null!;

    private RecoveryStamina_Select_ScrollItem[] _rows = [];

    /// <summary>Puts these ways in the place of those that are there.</summary>
    public void SetData(IEnumerable<RecoveryItem> ways, Action<RecoveryItem> chosen)
    {
        var (now, most) = (OutGameUserData.Instance.PlayerStamina, OutGameUserData.Instance.PlayerStamina_Max);
        RecoveryStamina_OtherData.SetStamina(_stamina, now, most, isAfter: false);
        // The cast keeps the fraction, so 30 of 120 gives 0.25; a maximum of 0 shows a full bar
        // instead of dividing by zero.
        _bar.FillAmount = most > 0 ? (float)now / most : 1;
        _interval.Text = $"{StaminaRecovery.SecondsPerPoint / 60}分ごとに、スタミナ1回復";
        // The dialog calls this at each Show, so without this the old rows would stay beside the
        // new ones.
        foreach (var old in _rows)
            old.Object.Destroy();
        _rows = [.. ways.Select(Add)];

        RecoveryStamina_Select_ScrollItem Add(RecoveryItem way)
        {
            var row = _rowTemplate.AddCopy();
            row.SetData(way, chosen);
            return row;
        }
    }
}
