using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;
using ItemIconData = Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

public sealed partial class FormationSet
{
    /// <summary>A member of a party with everything that makes up its strength.</summary>
    public sealed partial class FormationSlotData : IBaseStatus
    {
        public CharacterCardData? chara;
        public EquipCategoryModel<ItemIconData?> equipDatas;

        /// <summary>An empty place.</summary>
        public FormationSlotData()
        {
        }

        /// <param name="gender">Of the player whose party it is.</param>
        /// <param name="crystalBuffs">The crystals of that player.</param>
        /// <exception cref="ArgumentException">The character cannot be made.</exception>
        public FormationSlotData(FormCharacter character, int? gender, CrystalBuffModel[]? crystalBuffs)
        {
            ArgumentNullException.ThrowIfNull(character);
            try
            {
                chara = CharacterDataCalculator.Calculate_ClientDataFromSaverData(character, gender ?? (int)DefineEtc.PLAYER_GENDER.MALE, crystalBuffs);
            }
            catch (Exception error)
            {
                throw new ArgumentException($"キャラデータを作成できませんでした。\n{error.Message}", error);
            }

            if (character.equipments is null)
                Log.Error("装備データが nullです。異常？");
            else if (character.equipments.Count == 0)
                Log.Info("装備持ってない");
            else
                character.equipments.ForEach(TryEquip);
        }

        Status IBaseStatus.Status => SumStatus;

        public Status SumStatus => (chara?.Status ?? Status.Zero) + equipDatas.GetSum();

        /// <summary>The members of a party; null for an empty place.</summary>
        public static FormationSlotData?[] CalculatSlotDatas(Formation formation, CrystalBuffModel[]? crystalBuffs) =>
            [.. formation.characters.Select(character =>
                character == null ? null : new FormationSlotData(character, formation.player_gender, crystalBuffs))];

        /// <summary>The six characters of a party, without crystals.</summary>
        public static CharacterCardData?[] GetCharacterCardDatas(Formation formation)
        {
            var characters = new CharacterCardData?[FormationSetData.CONST_TEAM_MEMBARS];
            foreach (var (place, slot) in CalculatSlotDatas(formation, null).Take(characters.Length).Index())
                characters[place] = slot?.chara;
            return characters;
        }

        /// <summary>The strength of a party with the player's own crystals.</summary>
        public static int GetFormationTotalPower(Formation formation) =>
            CalculatSlotDatas(formation, OwnCrystals()).GetSum().totalPower;

        /// <summary>What the player's crystals add to each character.</summary>
        public static IEnumerable<CharacterCrystalBuff> GetCharacterCrystalBuffs(IEnumerable<CharacterCardData?> characters)
        {
            var crystals = OwnCrystals();
            foreach (var character in characters)
            {
                var (hp, atk, ta) = CrystalBuffModel.GetCrystalsBuffs(character, crystals);
                yield return new(character?.masterID ?? 0, hp, atk, ta);
            }
        }

        private static CrystalBuffModel[] OwnCrystals() => CrystalBuffModel.CreateModels(PlayerDataStore.DataStore.PlayerCrystals.Values);

        /// <summary>A piece that cannot be worn is left out.</summary>
        private void TryEquip(FormEquipment? equipment)
        {
            try
            {
                if (EquipDataCalculator.MakeEquipData(equipment) is not { } piece)
                    return;
                if (equipDatas[piece.equipCategory] != null)
                    throw new ArgumentException($"大枠\"{piece.equipCategory}\"は既に装備しています。");
                equipDatas[piece.equipCategory] = piece;
            }
            catch (Exception error)
            {
                Log.Error($"装備データに異常がありました。外します。\n<color=cyan>{error.GetType().Name}:{error.Message}</color>");
            }
        }
    }
}
