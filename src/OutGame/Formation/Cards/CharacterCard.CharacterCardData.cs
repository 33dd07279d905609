using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

public partial class CharacterCard
{
    /// <summary>A character as every screen sees it. <see cref="CharacterDataCalculator"/> makes them; screens share them.</summary>
    public sealed partial class CharacterCardData : IBaseStatus
    {
        public const int AbilityOpen = 0;
        public const int AbilityLock = 1;

        private _SD_CharaMaster? m_masterData;

        /// <summary>Names the character among the player's own; 0 for one that he does not own.</summary>
        public long userID { get; set; }

        /// <summary>0 for no character.</summary>
        public int masterID { get; set; }

        public Sprite? characterTexture { get; set; }

        public int level { get; set; }

        /// <summary>How often the level cap was raised.</summary>
        public int limitBreakCount { get; set; }

        /// <summary>In all.</summary>
        public int exp { get; set; }

        /// <summary>1 to 5.</summary>
        public int rarity { get; set; }

        public Status Status { get; set; }

        /// <summary>Without the skill board.</summary>
        public Status PlaneStatus { get; set; }

        /// <summary>What the skill board adds.</summary>
        public Status SkillStatus { get; set; }

        public int attribute { get; set; }

        public Sprite? attributeTexture { get; set; }

        public int skillId { get; set; }

        /// <summary>The ability of each of the four slots.</summary>
        public int[] abilitylist { get; set; } = [];

        /// <summary><see cref="AbilityOpen"/>, or how the closed slot is shown.</summary>
        public int[] abilityLock { get; set; } = [];

        /// <summary>Which pieces of the skill board are open, by their position.</summary>
        public Dictionary<int, bool>? skillBoardStatus { get; set; }

        /// <summary>The same as the server wrote it.</summary>
        public string? skillBoardStatus_Str { get; set; }

        public int evolutionCount { get; set; }

        /// <summary>When the player got the character.</summary>
        public long getTime { get; set; }

        /// <summary>0 to 100.</summary>
        public int favorability { get; set; }

        public int possessionSoulNum { get; set; }

        public int[] registIDs { get; set; } = [];

        /// <summary>Shows what a character is like; nobody owns it.</summary>
        public bool isRewardData { get; set; }

        public bool isMyCharacter { get; set; }

        /// <summary>Raised to level 100 for comparison.</summary>
        public bool isMatchLevelMax { get; set; }

        /// <summary>The player whose character it is has chosen the heroine.</summary>
        public bool IsHavePlayerFeMale { get; set; }

        /// <exception cref="InvalidOperationException">There is no such character.</exception>
        public _SD_CharaMaster MasterData
        {
            get
            {
                if (m_masterData?.ID != masterID)
                    m_masterData = MasterDataStore.Instance.GetCharaData(masterID);
                return m_masterData ?? throw new InvalidOperationException($"There is no character {masterID}.");
            }
        }

        /// <summary>The heroine, where she takes the protagonist's place.</summary>
        private _SD_ProtagonistMaster? Heroine => IsHavePlayerFeMale && IsGenderTarget ? MasterDataStore.Instance.GetProtagonistMaster() : null;

        public bool IsGenderTarget => CheckGenderTarget(masterID);

        public int SkillBordID => MasterData.skill_board_id;

        public int weaponType => MasterData.equip_category[0];

        public int armorType => MasterData.equip_category[1];

        public int accessoryType => 1;

        public EquipCategoryModelInt EquipmentTypes => new(weaponType, armorType, accessoryType);

        public int graId => Heroine?.gra_id ?? MasterData.gra_id;

        /// <summary>The player gives his own protagonist his name.</summary>
        public string characterName => isMyCharacter
            ? IsGenderTarget ? PlayerDataStore.DataStore.Player.name : MasterData.name
            : Heroine?.name ?? MasterData.name;

        public string NickName => MasterData.nickname;

        public string characterActorName => Heroine?.voice_actor ?? MasterData.voice_actor;

        public int voiceId => Heroine?.voice_chara_id ?? MasterData.ID;

        public int hp { get => Status.hp; set => Status = Status with { hp = value }; }

        public int atk { get => Status.atk; set => Status = Status with { atk = value }; }

        public int ta { get => Status.ta; set => Status = Status with { ta = value }; }

        public int MaxLevel => MasterDataStore.Instance.GetCharaLimitLevel(MasterData.chara_limit_level_group_id, limitBreakCount);

        public bool IsLevelMax => level >= MaxLevel;

        public int NeedNextLevelExp => IsLevelMax ? 0 : ExpOf(level + 1) - exp;

        public int NeedLevelMaxExp => IsLevelMax ? 0 : ExpOf(MaxLevel) - exp;

        /// <summary>How far the character has come on its way to the next level, 0 to 1.</summary>
        public float NextLevelExpLerp
        {
            get
            {
                if (IsLevelMax)
                    return 1;
                var start = ExpOf(level);
                return exp == start ? 0 : (float)(exp - start) / (ExpOf(level + 1) - start);
            }
        }

        public bool IsRarityMax => rarity >= Limits.Rarity;

        public bool IsEvoluted => evolutionCount > 0;

        public int NeedNextRaritySoul => IsRarityMax ? 0 : MasterDataStore.Instance.GetAwakenCost(rarity);

        public bool CanAwaking => !IsRarityMax && possessionSoulNum >= NeedNextRaritySoul;

        public int[] OpenOnlyAbilityIds => [.. abilitylist.Where((_, slot) => abilityLock[slot] != AbilityLock)];

        public static bool CheckGenderTarget(int id) => id == DefineMasterID.CHARA_PROTAGONIST;

        /// <summary>Whether every piece of the skill board is open.</summary>
        public bool MasteredSkillBoard() => skillBoardStatus is { Count: > 0 } pieces && pieces.Values.All(isOpen => isOpen);

        public static bool CanEquiping(CharacterCardData? target, ItemIcon.ItemIconData? equipment) =>
            target == null || equipment == null || equipment.equipCategory switch
            {
                DefineEtc.EQUIP_CATEGORY.WEAPONS => target.weaponType == equipment.equipType,
                DefineEtc.EQUIP_CATEGORY.ARMORS => target.armorType == equipment.equipType,
                DefineEtc.EQUIP_CATEGORY.ACCESSORIES => true,
                _ => false,
            };

        private static int ExpOf(int level) => MasterDataStore.Instance.GetThisLvUpExp_ByLv_ForChara(level);
    }
}
