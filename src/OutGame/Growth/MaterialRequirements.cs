using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>The items that a growth step costs, one below the other.</summary>
public sealed class MaterialRequirements : Component
{
    private readonly List<RequiredMaterialIcon> _icons = [];

    public void SetData(IEnumerable<BuildUpMaterial> materials)
    {
        BuildUpMaterial[] all = [.. materials];
        foreach (var (place, icon) in _icons.Index())
        {
            icon.Object.IsOn = place < all.Length;
            if (place < all.Length)
                icon.SetData((all[place].itemID, all[place].count));
        }
    }
}
