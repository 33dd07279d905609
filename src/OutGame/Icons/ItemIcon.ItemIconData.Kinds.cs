/*
 * Names the values that steer how item data is drawn and loaded. ItemIconType decides how a record
 * is drawn, which master it is read from and which picture it gets. AssetLoadMode is tested bit by
 * bit, so one value can ask for several sprites.
 */
namespace Orvel.OutGame;

public partial class ItemIcon
{
    /// <summary>What an icon tells about a piece of equipment.</summary>
    public enum EquipStatusViewMode
    {
        Freedom_Inspector = 0,
        Rank = 1,
        HP = 2,
        ATK = 3,
        TA = 4,
    }

    public partial class ItemIconData
    {
        public enum ItemIconType
        {
            none = 0,
            Equip = 1,
            Stack = 2,
            PlayerBadge = 3,
            Character = 4,
            CharacterSoul = 5,
        }

        public enum EquipStatus
        {
            None = 0,
            Equipped = 1,
            Using = 2,
        }

        /// <summary>What to load ahead. Common icons include souls.</summary>
        [Flags]
        public enum AssetLoadMode
        {
            NONE = 0,
            FRAME_COMMON = 1,
            FRAME_FORMATION_SLOT = 2,
            EQUIPMENT_ICON = 4,
            EQUIPMENT_RANK = 8,
            CHARACTER_SOUL = 32,
            /// <summary>
            /// This is 16 and 32 together, so it passes a test for CHARACTER_SOUL, while
            /// CHARACTER_SOUL alone does not pass one for COMMON_ICON.
            /// </summary>
            COMMON_ICON = 48,
            CHARACTER_MINI_ICON = 64,
            PLAYER_TITLE_ICON = 128,
            TEMPLATE_EQUIPMENT_ALL = FRAME_COMMON | EQUIPMENT_ICON | EQUIPMENT_RANK,
            /// <summary>
            /// Comes to 15: 1, 4 and 8 from the equipment template, and 2 for the slot frame.
            /// </summary>
            TEMPLATE_FORMATION_ALL = TEMPLATE_EQUIPMENT_ALL | FRAME_FORMATION_SLOT,
            TEMPLATE_ALL = 255,
        }
    }
}
