using System.Numerics;

namespace Orvel.InGame;

public sealed partial class FieldStatusManager
{
    /// <summary>One thing that changes the battle for a while: a buff, a disturbance, a rule for blocks, a recovery over time.</summary>
    public sealed partial class FieldStatus
    {
        /// <summary>What it is: one of the FIELDSTATUS codes.</summary>
        public int StatusType { get; set; }

        /// <summary>Turns left; the status goes when it reaches 0.</summary>
        public int EffectTurn { get; set; }

        /// <summary>Seconds of turn time that it lasts; then turns don't count. 0 for none.</summary>
        public int EffectSecond { get; set; }

        /// <summary>Turns never count. Always false.</summary>
        public bool EffectTurnEternal { get; set; }

        /// <summary>Where it was placed; the sign of x is the wind's direction.</summary>
        public Vector2 SettedPosition { get; set; }

        /// <summary>Turns for which it changes the blocks it meets.</summary>
        public float SettedEffectTurn { get; set; }

        /// <summary>Its strength, as <see cref="rateType"/> says; for a change of blocks the set to draw from.</summary>
        public float SettedEffectPower { get; set; }

        /// <summary>The turn time when it was placed.</summary>
        public float SettedEffectSecond { get; set; }

        /// <summary>Who has placed it: a FIELD_SOURCETYPE code and the number of the member or enemy.</summary>
        public int SourceType { get; set; }
        public int SourceNum { get; set; }

        /// <summary>By what: a FIELD_EFFECTSOURCETYPE code, the skill, and the type of its effect.</summary>
        public int EffectSourceType { get; set; }
        public int EffectSourceID { get; set; }
        public int EffectType { get; set; }
        public int SourceAttackCount { get; set; }
        public int SpawnedTurnCount { get; set; }

        /// <summary>Which effect of the skill it comes from.</summary>
        public int effectNum { get; set; }
        public int rateType { get; set; }
        public int skillEffectID { get; set; }

        /// <summary>Whom it strikes, by the codes of the master's effect targets.</summary>
        public int TargetType { get; set; }

        /// <summary>0 for any.</summary>
        public int TargetRace { get; set; }

        /// <summary>−1 for any.</summary>
        public int TargetAttribute { get; set; }

        /// <summary>0 for any.</summary>
        public int TargetRole { get; set; }

        /// <summary>Number of the one member or enemy that it strikes.</summary>
        public int TargetNum { get; set; }

        /// <summary>What these mean depends on the type: read and set them by the names that they have there.</summary>
        public int OptionSetting1 { get; set; }
        public int OptionSetting2 { get; set; }
        public int OptionSetting3 { get; set; }
        public int OptionSetting4 { get; set; }

        /// <summary>Its end sets nothing off any more.</summary>
        public bool IsNoEffect { get; set; }

        /// <summary>Two records with the same key are the same status at different times.</summary>
        public string MakeKeyForLog() => $"{StatusType}-{SpawnedTurnCount}-{SourceNum}";

        public string MakeKeyString() => $"{StatusType}-{SettedPosition.X}-{SettedPosition.Y}-{SpawnedTurnCount}-{SourceNum}-{effectNum}";

        public FieldStatus Clone() => (FieldStatus)MemberwiseClone();
    }
}
