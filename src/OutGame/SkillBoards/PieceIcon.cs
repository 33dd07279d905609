using Orvel.Engine;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>A place of the skill board. Its object is called after the position, such as "p114".</summary>
public abstract class PieceIcon : Component
{
    public abstract void SetView(SkillPieceData piece, CharacterCardData character);
}
