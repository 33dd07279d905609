using Orvel.Messages;

namespace Orvel.Game;

public static class PlayerCharacterExtensions
{
    extension(PlayerCharacter character)
    {
        /// <summary>Which pieces of the skill board are open, by their position.</summary>
        public Dictionary<int, bool> GetSkillBoardStatus() => PlayerCharacter.DecodeSkillBoardStatus(character.skill_board_status);

        public static Dictionary<int, bool> DecodeSkillBoardStatus(string? status) => MasterDataStore.Instance.DecodeSkillBoardStatus(status);
    }

    extension(FormCharacter character)
    {
        /// <summary>Which pieces of the skill board are open, by their position.</summary>
        public Dictionary<int, bool> GetSkillBoardStatus() => PlayerCharacter.DecodeSkillBoardStatus(character.skill_board_status);
    }
}
