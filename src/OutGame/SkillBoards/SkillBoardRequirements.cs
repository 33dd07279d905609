/*
 * Fills the cost panel that both opening dialogs share. Materials, coins and awakening each have a
 * display and a counterpart for "none needed", and SetData switches exactly one of the two on.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Everything that an opening takes: materials, coins, and how often the character must have awakened.</summary>
public sealed class SkillBoardRequirements : Component
{
    private RequiredMaterialIcon[] _materials = [];
    private SceneObject _noMaterials = null!;
    private RequiredMaterialIcon containRequiredMoneyDisplay = null!;
    private SceneObject notRequiredMoneyDisplay = null!;
    private Image m_needRarity = null!;
    private SceneObject notRequiredRarityDisplay = null!;

    public void SetData(MaterialFolder materials, int necessaryAwake)
    {
        var needed = materials.Materials;
        // The condition also sets the visibility. With 5 rows and 2 materials, rows 0 and 1 are
        // shown and filled, and the rest are switched off, so nothing stays from an earlier call.
        for (var i = 0; i < _materials.Length; i++)
            if (_materials[i].Object.IsOn = i < needed.Length)
                _materials[i].SetData(needed[i]);
        _noMaterials.IsOn = needed.Length == 0;
        (containRequiredMoneyDisplay.Object.IsOn, notRequiredMoneyDisplay.IsOn) = (materials.Coins > 0, materials.Coins == 0);
        containRequiredMoneyDisplay.SetData((DefineMasterID.ITEM_COIN, materials.Coins));
        (m_needRarity.Object.IsOn, notRequiredRarityDisplay.IsOn) = (necessaryAwake > 1, necessaryAwake <= 1);
        // An awakening of 1 or less counts as no demand, so no sprite is loaded for it.
        if (necessaryAwake > 1)
            m_needRarity.ShowSprite(DefineTexture.SKILL_BOARD_SPRITEATLAS_PATH, DefineTexture.SKILL_BOARD_NEED_RARITY_NAME(necessaryAwake)).Forget(this);
    }
}
