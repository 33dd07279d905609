/*
 * Draws the starting place of the board from the character alone; the piece passed in is not read,
 * since this place has nothing to open.
 */
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>Where the skill board begins: the character and its awakening.</summary>
public sealed class StartPieceIcon : PieceIcon
{
    private Image m_startCharacterIcon = null!;
    private SceneObject[] rarityImagesOn = [];

    public override void SetView(SkillPieceData piece, CharacterCardData character)
    {
        // A rarity of 3 lights the images 0 to 2. The others are switched off explicitly, as the
        // view is set again after an opening.
        for (var i = 0; i < rarityImagesOn.Length; i++)
            rarityImagesOn[i].IsOn = i < character.rarity;
        m_startCharacterIcon.ShowSprite(DefineTexture.SKILL_BOARD_FACE_ICON_SPRITEATLAS_PATH, DefineTexture.SKILL_BOARD_FACE_ICON_SPRITE_NAME(character.graId)).Forget(this);
    }
}
