using Orvel.Messages;

namespace Orvel.Game.Tests.Battle;

/// <summary>The party that every player begins with, as the server notes it for a battle.</summary>
internal static class BattleParty
{
    private static readonly (int Character, int Weapon)[] Members =
        [(10100100, 21110), (10100400, 21610), (10200100, 21510), (10300100, 21310), (10500200, 21410), (10600100, 21210)];

    public static Formation AtLevel(int level, int size = 6) => new("", 1,
    [
        .. Members.Take(size).Select(x => new FormCharacter(x.Character, level, 0, "1", 0, 2, 0, [new FormEquipment(x.Weapon, 1, []), null, null])),
        .. Enumerable.Repeat<FormCharacter?>(null, Members.Length - size),
    ]);
}
