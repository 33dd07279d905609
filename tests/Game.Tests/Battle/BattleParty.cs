using Orvel.Messages;

namespace Orvel.Game.Tests.Battle;

/// <summary>The party that every player begins with, as the server notes it for a battle.</summary>
internal static class BattleParty
{
    private static readonly (int Character, int Weapon)[] Members =
        [(10100100, 21110), (10100400, 21610), (10200100, 21510), (10300100, 21310), (10500200, 21410), (10600100, 21210)];

    /// <param name="characters">Others than those, without weapons.</param>
    public static Formation AtLevel(int level, int[]? characters = null) => new("", 1, characters == null
        ? [.. Members.Select(x => Member(x.Character, level, new FormEquipment(x.Weapon, 1, [])))]
        : [.. characters.Select(x => Member(x, level, null))]);

    private static FormCharacter Member(int character, int level, FormEquipment? weapon) => new(character, level, 0, "1", 0, 2, 0, [weapon, null, null]);
}
