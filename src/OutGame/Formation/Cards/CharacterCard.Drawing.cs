/*
 * Puts the figures and marks of a record on the parts of the card, skipping parts that the prefab
 * lacks. Draw runs for a new record before its sprites are awaited; DrawStatus can then switch
 * between the level and another figure, and the Display methods turn single marks on or off
 * without looking at the record.
 */
namespace Orvel.OutGame;

public partial class CharacterCard
{
    /// <summary>Which figure of a character its card tells.</summary>
    public enum ViewMode
    {
        Level = 0,
        TotalStatus = 1,
        HP = 2,
        ATK = 3,
        TA = 4,
    }

    /// <summary>Shows the level or one figure of the record, without equipment.</summary>
    public void DrawStatus(ViewMode mode)
    {
        if (DATA == null)
            return;
        var (unit, value) = mode switch
        {
            ViewMode.TotalStatus => ("ALL", DATA.Status.totalPower),
            ViewMode.HP => ("HP", DATA.hp),
            ViewMode.ATK => ("ATK", DATA.atk),
            ViewMode.TA => ("TA", DATA.ta),
            _ => ("", DATA.level),
        };
        // Falls back to the level when either status label is missing, so that the card is not
        // left without a figure.
        var isLevel = unit == "" || statusUnitText == null || statusValueText == null;
        levelText?.Text = $"{DATA.level}";
        levelObj?.IsOn = isLevel;
        statusUnitText?.Object.IsOn = !isLevel;
        statusValueText?.Object.IsOn = !isLevel;
        statusUnitText?.Text = unit;
        statusValueText?.Text = $"{value:N0}";
    }

    public void SetViewEventBonus(int value, bool isEffecting, bool isSupport)
    {
        // The full bonus is tested, before support halves it: a support bonus of 1 is still shown,
        // as +0%.
        if (value == 0)
            eventSpecial?.AnDraw();
        else if (isSupport)
            eventSpecial?.DrawValueSupport(isEffecting, value);
        else
            eventSpecial?.DrawValue(isEffecting, value);
    }

    public void DisplayLvMax(bool isShown) => characterLvMax?.IsOn = isShown;

    public void DisplayAwakeningLimit(bool isShown) => characterAwakeningLimit?.IsOn = isShown;

    public void DisplayMasterSkill(bool isShown) => characterMasterSkill?.IsOn = isShown;

    public void DisplayCanAwakening(bool isShown) => characterCanAwakening?.IsOn = isShown;

    /// <summary>Shows what needs no loading.</summary>
    protected virtual void Draw(CharacterCardData data)
    {
        backFrame?.Sprite = backFrames[data.attribute];
        // Rarity starts at 1 and the array at 0: rarity 3 takes index 2, and 0 would throw on a
        // card with this frame.
        rarityFrame?.Sprite = rarityFrames[data.rarity - 1];
        for (var i = 0; i < rarityImages.Length; i++)
            rarityImages[i].IsOn = i < data.rarity;
        levelText?.Text = $"{data.level}";
        characterEvolution?.IsOn = data.IsEvoluted;
    }
}
