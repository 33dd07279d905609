using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;
using ItemIconData = Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

public sealed partial class FormationSet
{
    /// <summary>A party while it is edited. An id of 0 leaves a place empty.</summary>
    public sealed partial class FormationSetData : IEnumerable<PlayerFormationCharacters>
    {
        public const int CONST_TEAM_MEMBARS = Limits.PartyMembers;
        public const int CONST_ITEM_SLOTS = EquipCategoryModel.Count;

        /// <summary>The player's own characters, by place.</summary>
        public readonly long[] user_characterIDs = new long[CONST_TEAM_MEMBARS];

        /// <summary>The player's own equipment: weapon, armour and accessory of each place.</summary>
        public readonly long[] user_itemIDs = new long[CONST_TEAM_MEMBARS * CONST_ITEM_SLOTS];

        /// <summary>What the player no longer owns is left out.</summary>
        public FormationSetData(PlayerFormation formation)
        {
            (formationID, formationNo) = (formation.id, formation.formation_number);
            (formationName, formationKind) = (formation.party_name, formation.game_type);
            foreach (var (place, character) in formation.characters.Take(CONST_TEAM_MEMBARS).Index())
            {
                if (character != null)
                    this[place].SetIDs(OwnedOnly(character));
            }
        }

        public FormationSetData(FormationSetData source)
        {
            (formationID, formationNo) = (source.formationID, source.formationNo);
            (formationName, formationKind) = (source.formationName, source.formationKind);
            DeepCopyValue(source);
        }

        public string? formationName { get; set; }

        /// <summary>One without a name is called by its number.</summary>
        public string ShownName => (formationName is { Length: > 0 } name ? name : DefaultName(formationNo)).AsPlain();

        public long formationID { get; }

        /// <summary>From 1.</summary>
        public int formationNo { get; }

        public int formationKind { get; }

        /// <summary>A place, to read and to write.</summary>
        public SlotRefIDs this[int index] => new(this, index);

        /// <summary>Takes over who and what stands in the other party.</summary>
        public void DeepCopyValue(FormationSetData data)
        {
            data.user_characterIDs.CopyTo(user_characterIDs, 0);
            data.user_itemIDs.CopyTo(user_itemIDs, 0);
        }

        public void SwitchSlot(int x, int y)
        {
            var old = this[x].ToIDValues();
            this[x].SetIDs(this[y]);
            this[y].SetIDs(old);
        }

        public void SetEmptiesEquipID(int slot) => this[slot].SetEquipmentEmpties();

        public void SetEquipID(int slot, DefineEtc.EQUIP_CATEGORY category, long id) => this[slot][category] = id;

        /// <summary>Which of the pieces somebody in the party wears.</summary>
        public EquipCategoryModel<bool> ContainsEquipIDs(EquipCategoryModel<long> ids) =>
            ids.GetCast((id, category) => Enumerable.Range(0, CONST_TEAM_MEMBARS).Any(place => this[place][category] == id));

        /// <returns>-1 for a character outside the party.</returns>
        public int CharacterIndexOf(long characterID) => Array.IndexOf(user_characterIDs, characterID);

        public Status GetSumStatus(IReadOnlyDictionary<long, CharacterCardData> characters, IReadOnlyDictionary<long, ItemIconData> equipments)
        {
            ArgumentNullException.ThrowIfNull(characters);
            ArgumentNullException.ThrowIfNull(equipments);
            return user_characterIDs.Select(characters.GetValueOrDefault).GetSum() + user_itemIDs.Select(equipments.GetValueOrDefault).GetSum();
        }

        /// <summary>The places as the server keeps them.</summary>
        public IEnumerator<PlayerFormationCharacters> GetEnumerator()
        {
            for (var place = 0; place < CONST_TEAM_MEMBARS; place++)
            {
                var (character, equipment) = this[place].ToIDValues();
                yield return new(OrNone(character), OrNone(equipment.weapons), OrNone(equipment.armors), [OrNone(equipment.accessories)]);
            }
        }

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

        private static long? OrNone(long id) => id == 0 ? null : id;

        private static SlotRefIDs.SlotIDs OwnedOnly(PlayerFormationCharacters place)
        {
            var player = PlayerDataStore.DataStore;
            var ids = SlotRefIDs.SlotIDs.From(place);
            return new(
                player.Charas.ContainsKey(ids.characterID) ? ids.characterID : 0,
                ids.equipIDs.GetCast(id => player.Equipments.ContainsKey(id) ? id : 0));
        }
    }
}
