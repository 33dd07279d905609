namespace Orvel.InGame;

public sealed partial class FieldStatusManager
{
    /// <summary>What the options of a status mean depends on its type; these are their names.</summary>
    public sealed partial class FieldStatus
    {
        /// <summary>Of blocks that it brings: what it costs when one falls off, and how that number counts.</summary>
        public int FallDamageRateType { get => OptionSetting2; set => OptionSetting2 = value; }
        public int FallDamage { get => OptionSetting3; set => OptionSetting3 = value; }

        /// <summary>The weight of a comet, the pace of a bumper, the size of a wheel: ten-thousandths of the usual, which 0 is too.</summary>
        public int FactorSetting { get => OptionSetting1; set => OptionSetting1 = value; }
        public float Factor => FactorSetting > 0 ? FactorSetting / Whole : 1;

        /// <summary>Whether the block stays that touches a firework.</summary>
        public bool KeepsBlock
        {
            get => OptionSetting1 == HitObject.OPTIONSETTING_MINE_BLOCKREMOVE_NO;
            set => OptionSetting1 = value ? HitObject.OPTIONSETTING_MINE_BLOCKREMOVE_NO : HitObject.OPTIONSETTING_MINE_BLOCKREMOVE_YES;
        }

        /// <summary>Of fireworks in a row: the place of this one, and the turns by which it delays the party's skills.</summary>
        public int PlaceInRow { get => OptionSetting2; set => OptionSetting2 = value; }
        public int SkillDelay { get => OptionSetting3; set => OptionSetting3 = value; }

        /// <summary>Hundredths.</summary>
        public int WindForce { get => OptionSetting2; set => OptionSetting2 = value; }

        /// <summary>Hundredths of a second between two flashes of lightning, and in which one lasts.</summary>
        public int DarkTime { get => OptionSetting2; set => OptionSetting2 = value; }
        public int LightTime { get => OptionSetting3; set => OptionSetting3 = value; }

        /// <summary>What a bomb asks for, how often or how much, and what has been done of it.</summary>
        public BombType Task { get => (BombType)OptionSetting1; set => OptionSetting1 = (int)value; }
        public int TaskGoal { get => OptionSetting2; set => OptionSetting2 = value; }
        public int TaskDone { get => OptionSetting3; set => OptionSetting3 = value; }

        /// <summary>The damage that breaks a charge off, and what the enemy has taken since it began.</summary>
        public int DamageToBreak { get => OptionSetting1; set => OptionSetting1 = value; }
        public int DamageTaken { get => OptionSetting2; set => OptionSetting2 = value; }
    }
}
