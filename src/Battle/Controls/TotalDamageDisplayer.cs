using System.Globalization;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The damage of the whole battle, where a quest shows it.</summary>
public sealed class TotalDamageDisplayer : Component, IForShow
{
    private const string In_Anim_Name = "UI_TotalDamageView_In";
    private const string Out_Anim_Name = "UI_TotalDamageView_Out";

    public Label damageText { get; set; } = null!;
    public ClipPlayer? onoffAnimation { get; set; }

    public void Initialize() => UpdateDamage(0);

    public void UpdateDamage(int damage) => damageText.Text = damage.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>Before the battle has begun it goes without a move.</summary>
    public void ViewOnOff(bool onFlag, bool initFinished)
    {
        if (!onFlag && !initFinished)
        {
            Object.IsOn = false;
            return;
        }
        if (onFlag)
            Object.IsOn = true;
        onoffAnimation?.Play(onFlag ? In_Anim_Name : Out_Anim_Name);
    }
}
