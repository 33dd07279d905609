using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>A prize of the box; the main one shines. A tap tells more.</summary>
public sealed class BoxGachaItemIcon : Component
{
    private SceneObject specialItemEffectObj = null!;
    private Icon_Reward itemIcon = null!;

    public void Show(Icon_Reward.Data item, bool isSpecial)
    {
        specialItemEffectObj.IsOn = isSpecial;
        itemIcon.SetData(item);
    }
}
