/*
 * Lists the experience bottles and gives each row the whole ExpMaterials, which it needs to judge
 * its own limits.
 */
using Orvel.Game;

namespace Orvel.OutGame;

public sealed class CharacterLevelUp_MaterialList : RowList<CharacterLevelUp_MaterialListScrollItem, ExpMaterials.Material>
{
    private ExpMaterials? _materials;

    /// <param name="changed">The player takes more or less of one.</param>
    public Task SetData(ExpMaterials materials, Action changed)
    {
        _materials = materials;
        return SetData(materials.Rows, _ => changed());
    }

    protected override void Show(CharacterLevelUp_MaterialListScrollItem row, ExpMaterials.Material material)
    {
        // Must come before base.Show, because the row asks Materials whether more can be added.
        row.Materials = _materials;
        base.Show(row, material);
    }
}
