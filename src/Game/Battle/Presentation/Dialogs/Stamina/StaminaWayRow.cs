/*
 * Shows one way to recover stamina, and gives that same way back through the callback when the row
 * is chosen. SetData has to run before OnChosen, which reads both values it stored.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>A way to recover stamina, to be chosen.</summary>
public sealed class StaminaWayRow : Component
{
    private readonly Icon_Reward _icon = null!;
    private readonly SceneObject _freeIcon = null!;
    private readonly Label _name = null!, _remark = null!;
    private readonly Button _button = null!;

    private StaminaWay _way = null!;
    private Action<StaminaWay> _chosen = null!;

    public void SetData(StaminaWay way, Action<StaminaWay> chosen)
    {
        (_way, _chosen) = (way, chosen);
        // Just one of the two icons is on; a way without an item also shows no owned count.
        _icon.Object.IsOn = way.Item != null;
        _freeIcon.IsOn = way.Item == null;
        if (way.Item is { } item)
            _icon.SetData(new Icon_Reward.Data(item.ID, ITEM_CATEGORY.ITEM, way.Count));
        _name.Text = way.Name;
        _remark.Text = $"+{way.Effect}" + (way.Item == null ? "" : $"　所持 {DefineTexts.Num2TextAddComma(way.Count)}");
        // An unusable way keeps its row but cannot be pressed, as with 40 orbs where 100 are
        // needed.
        _button.IsInteractable = way.IsUsable;
    }

    public void OnChosen() => _chosen(_way);
}
