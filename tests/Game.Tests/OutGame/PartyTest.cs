/*
 * Gives each derived test a known player: the constructor points the folders to a fresh temporary
 * one, loads the masters and then receives the starting data. The player store is static, so every
 * test starts by overwriting what the last one left. Tests change the player by calling Receive
 * again.
 */
using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game.Tests.OutGame;

/// <summary>A player who has just begun, with the shipped masters: six characters of level 1, each with a weapon, in the first party.</summary>
public abstract class PartyTest : GameTest, IDisposable
{
    protected const int Hero = 10100100;
    private static readonly int[] Members = [Hero, 10100400, 10200100, 10300100, 10500200, 10600100];
    /// <summary>
    /// Goes with Members by position: the weapon at place n is worn by the member at place n.
    /// </summary>
    private static readonly int[] Weapons = [21110, 21610, 21510, 21310, 21410, 21210];

    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-party-").FullName;

    protected PartyTest()
    {
        Folders.Use(_folder);
        MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
        Receive(Characters, Equipments);
    }

    protected static PlayerData Player => PlayerDataStore.DataStore;

    /// <summary>Ids from 1 in the order of the party.</summary>
    protected static ValueList<PlayerCharacter> Characters => [.. Members.Select((master, place) => new PlayerCharacter(place + 1, master, 1, 0, "1", 2, 0, 0, 0))];

    /// <summary>Ids from 11 in the order of the party.</summary>
    protected static ValueList<PlayerEquipment> Equipments => [.. Weapons.Select((master, place) => new PlayerEquipment(place + 11, master, [], 1, 0))];

    /// <summary>
    /// Derived classes that hold more release it first and then call this.
    /// </summary>
    public virtual void Dispose() => Directory.Delete(_folder, recursive: true);

    protected static void Receive(ValueList<PlayerCharacter> characters, ValueList<PlayerEquipment> equipments, int gender = 1)
    {
        // Place n names character n and equipment n + 10, the ids given above. It does so even
        // when a test passes fewer characters, which is how empty places come about.
        var party = new PlayerFormation(1, 1, 1, 1, "", [.. Enumerable.Range(1, 6).Select(id => new PlayerFormationCharacters(id, id + 10, null, [null]))]);
        Run(Player.UpdatePlayerData(
            new GetPlayerRequest(player: true, item: true, character: true, formation: true, crystal: true),
            new GetPlayerResult(
                player: new Player(1, "key", "ツミキ", "", gender, 1, 0, null, 0, null), player_stamina: new(0, 0, 0, 0), player_club: new(0), player_titles: [],
                items: [new(1, Hero, 20)], characters: characters, equipments: equipments, player_crystals: [],
                formations: [.. Enumerable.Range(1, 10).Select(number => party with { id = number, formation_number = number })])));
    }
}
