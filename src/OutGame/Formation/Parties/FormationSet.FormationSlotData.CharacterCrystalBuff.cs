namespace Orvel.OutGame;

public sealed partial class FormationSet
{
    public sealed partial class FormationSlotData
    {
        /// <summary>What the crystals add to a character.</summary>
        /// <param name="CharaID">The character's master; 0 for an empty place.</param>
        public readonly record struct CharacterCrystalBuff(int CharaID, int Hp, int Atk, int Ta);
    }
}
