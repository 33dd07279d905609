using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

public static partial class AutoFormation
{
    /// <summary>Whom the player wants first. To want all of a kind is to want none.</summary>
    /// <param name="isAttributeFirst">The attribute counts more than the weapon.</param>
    public readonly record struct CharacterOption(AttributeModel<bool> attributeFlags, WeaponTypeModel<bool> weaponFlags, bool isAttributeFirst)
    {
        private const int HitBit = 0x4000_0000;

        /// <summary>Who comes with three stars has more to give than his figures say.</summary>
        private const int RareFromBirth = 3, RareBonus = 1000;

        /// <summary>A wish outweighs any strength.</summary>
        public int WeightOf(CharacterCardData character)
        {
            var weight = character.Status.totalPower;
            if (character.MasterData.awaken_num == RareFromBirth)
                weight += RareBonus;
            if (!attributeFlags.AllEquals() && attributeFlags[character.attribute])
                weight |= isAttributeFirst ? HitBit : HitBit / 2;
            if (!weaponFlags.AllEquals() && weaponFlags[character.weaponType])
                weight |= isAttributeFirst ? HitBit / 2 : HitBit;
            return weight;
        }
    }
}
