/*
 * Adds two things to ItemIcon: a mark that the card's ShowQuestMarks lights when the weakness is
 * Weak, and a rarity frame of its own, kept on the record. LoadRarityFrame stores the frame there
 * and TrySetLoadedRarityFrame puts it on the icon, or returns false while there is none.
 */
using Orvel.Engine;
using Orvel.Game;
using R3;

namespace Orvel.OutGame;

/// <summary>A piece of equipment below its wearer's card, with a mark for a weapon that does well against the quest's enemies.</summary>
public sealed class R_FormationEquipIcon : ItemIcon
{
    private Image m_attributeStrong = null!;

    public override void SetEmpty()
    {
        base.SetEmpty();
        // Otherwise the mark of the piece taken off would stay lit on the empty place.
        SetWeaknessEnable(EnemyWeakness.WeaknessType.None);
    }

    public void SetWeaknessEnable(EnemyWeakness.WeaknessType weakness) => m_attributeStrong.Object.IsOn = weakness == EnemyWeakness.WeaknessType.Weak;

    /// <inheritdoc cref="R_FormationCharacterCard.SubscribesStrongEffect"/>
    public void SubscribesStrongEffect(Observable<float> observable)
    {
        ArgumentNullException.ThrowIfNull(observable);
        observable.Subscribe(m_attributeStrong.ToAlphaObserver()).RegisterTo(EndToken);
    }

    protected override bool TrySetLoadedRarityFrame(ItemIconData record)
    {
        if (record.itemRarityFrameTexture_R == null)
            return false;
        itemBackImage?.Sprite = record.itemRarityFrameTexture_R;
        return true;
    }

    /// <summary>
    /// Clamping gives a rarity outside the range the nearest frame.
    /// </summary>
    protected override async Task LoadRarityFrame(ItemIconData record) =>
        record.itemRarityFrameTexture_R = await LoadSprite(SlotFrameSource(Math.Clamp(record.itemRarity, DefineEtc.EQUIPMENT_RARITY_MIN, DefineEtc.EQUIPMENT_RARITY_MAX)), record.masterID);
}
