/*
 * Copies one character record into another in two ways. DeepCopy gives the receiver its own arrays
 * and skill board, so a preview can change them while the source stays as it is; the shallow
 * copies let both records share these collections. Both ways go through CopyGrowth for the plain
 * figures.
 */
namespace Orvel.OutGame;

public partial class CharacterCard
{
    public sealed partial class CharacterCardData
    {
        /// <summary>Becomes a copy that may be changed, to show what growth would bring.</summary>
        public void DeepCopy(CharacterCardData source)
        {
            (userID, masterID) = (source.userID, source.masterID);
            (characterTexture, attributeTexture) = (source.characterTexture, source.attributeTexture);
            CopyGrowth(source);
            abilitylist = [.. source.abilitylist];
            abilityLock = [.. source.abilityLock];
            registIDs = [.. source.registIDs];
            // Null is kept apart, because the Dictionary constructor throws on null.
            skillBoardStatus = source.skillBoardStatus == null ? null : new(source.skillBoardStatus);
        }

        /// <summary>Takes over the state of the same character.</summary>
        public void ShallowCopy(CharacterCardData source)
        {
            userID = source.userID;
            ShallowCopyValue(source);
        }

        /// <inheritdoc cref="ShallowCopy"/>
        public void ShallowCopyValue(CharacterCardData source)
        {
            // Both comparisons come before CopyGrowth, which overwrites attribute; after it the
            // second could find no difference. A sprite that still fits is kept, so a source whose
            // sprites are not loaded does not blank it.
            if (masterID != source.masterID || characterTexture == null)
                characterTexture = source.characterTexture;
            if (attribute != source.attribute || attributeTexture == null)
                attributeTexture = source.attributeTexture;
            CopyGrowth(source);
            (abilitylist, abilityLock) = (source.abilitylist, source.abilityLock);
            (registIDs, skillBoardStatus) = (source.registIDs, source.skillBoardStatus);
        }

        public void ToFormat() => (characterTexture, userID, level, rarity, attribute) = (null, 0, 0, 0, 0);

        /// <summary>
        /// Plain assignment of Status is enough even for DeepCopy, since hp, atk and ta replace the
        /// whole value instead of changing it.
        /// </summary>
        private void CopyGrowth(CharacterCardData source)
        {
            (limitBreakCount, level, exp, rarity) = (source.limitBreakCount, source.level, source.exp, source.rarity);
            (PlaneStatus, SkillStatus, Status) = (source.PlaneStatus, source.SkillStatus, source.Status);
            (attribute, skillId, evolutionCount) = (source.attribute, source.skillId, source.evolutionCount);
            (getTime, favorability, possessionSoulNum) = (source.getTime, source.favorability, source.possessionSoulNum);
            (m_masterData, isRewardData, isMyCharacter) = (source.m_masterData, source.isRewardData, source.isMyCharacter);
        }
    }
}
