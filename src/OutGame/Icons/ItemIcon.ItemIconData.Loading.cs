/*
 * Loads sprites into records ahead of drawing. AssetLoads starts Load for all records of a list
 * side by side and ends when the last is through; a missing list or missing entries are passed
 * over. Load tests the mode for each sprite and fetches only what the record does not hold yet.
 */
namespace Orvel.OutGame;

public partial class ItemIcon
{
    public partial class ItemIconData
    {
        /// <summary>Which kind of picture shows the record.</summary>
        private AssetLoadMode PictureMode => itemType switch
        {
            ItemIconType.Equip => AssetLoadMode.EQUIPMENT_ICON,
            ItemIconType.Stack => AssetLoadMode.COMMON_ICON,
            ItemIconType.CharacterSoul => AssetLoadMode.CHARACTER_SOUL,
            ItemIconType.Character => AssetLoadMode.CHARACTER_MINI_ICON,
            ItemIconType.PlayerBadge => AssetLoadMode.PLAYER_TITLE_ICON,
            _ => AssetLoadMode.NONE,
        };

        /// <summary>Puts the sprites of a whole list into its records before it is shown, so that no cell comes in by and by.</summary>
        public static Task AssetLoads(IEnumerable<ItemIconData?>? records, AssetLoadMode mode) =>
            Task.WhenAll((records ?? []).OfType<ItemIconData>().Select(x => x.Load(mode)));

        private async Task Load(AssetLoadMode mode)
        {
            var isEquipment = itemType == ItemIconType.Equip;
            // NONE is ruled out first, because HasFlag is true for a zero flag whatever the mode.
            if (PictureMode != AssetLoadMode.NONE && mode.HasFlag(PictureMode) && GetIconPathSet(this) is { } picture)
                itemTexture ??= await LoadSprite(picture, masterID);
            // Takes the rarity as it stands in the record; the master is not asked here, as it is
            // in drawing.
            if (mode.HasFlag(AssetLoadMode.FRAME_COMMON))
                itemRarityFrameTexture ??= await LoadSprite(FrameSource(itemRarity), masterID);
            if (isEquipment && mode.HasFlag(AssetLoadMode.FRAME_FORMATION_SLOT))
                itemRarityFrameTexture_R ??= await LoadSprite(SlotFrameSource(itemRarity), masterID);
            if (isEquipment && mode.HasFlag(AssetLoadMode.EQUIPMENT_RANK))
                itemCustomRankTexture ??= await LoadSprite(RankSource(itemlevel), masterID);
        }
    }
}
