/*
 * Checks that models made from master records survive JSON, compare by value and hash to fixed
 * numbers. SampleRecords fills a record, ToModel turns it into a model, and the model is compared
 * with what is read back from its JSON. Hashes supplies the models and results for the hash test.
 */
using System.Text.Json;
using Orvel.Messages;

namespace Orvel.Masters.Tests;

/// <summary>The models that say to others what the game's records hold.</summary>
public class MasterModelTests
{
    /// <summary>
    /// The hash starts at 41; for each value present it is multiplied by 59 and the value's own
    /// hash is added, while null is skipped. So (1, null, 2) gives (2419 + 1) * 59 + 2 = 142782.
    /// The last row equals 41 times 59 to the sixth, wrapped to 32 bits.
    /// </summary>
    public static TheoryData<Message, int> Hashes => new()
    {
        { new LoginBonusMaster(), 41 },
        { new CharaMaster(), 41 * 59 },
        { new CharaMasterAbility(5), 41 * 59 + 5 },
        { new QuestMasterFirstClearItem(1, null, 2), (41 * 59 + 1) * 59 + 2 },
        { new QuestCampaignMaster(start_time: 1L << 32, del_flg: true), ((41 * 59 + 0) * 59 + 1) * 59 + 1 },
        { new CharaVoiceMaster(), -1469941007 },
    };

    [Fact]
    public void Read_back_what_they_have_written()
    {
        foreach (var record in typeof(IMasterRecord).Assembly.GetExportedTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(IMasterRecord))))
        {
            var model = ((IMasterRecord)SampleRecords.Fill(record)).ToModel();

            var again = JsonSerializer.Deserialize(model.ToJson(), model.GetType());

            Assert.Equal(model, again);
            Assert.Equal(model.GetHashCode(), again!.GetHashCode());
        }
    }

    [Theory]
    [MemberData(nameof(Hashes))]
    public void Hash_alike_everywhere_by_the_values_that_are_there(Message model, int hash) =>
        Assert.Equal(hash, model.GetHashCode());

    [Fact]
    public void Tell_absent_from_empty_and_one_order_from_another()
    {
        var steps = new EnemyMaster(1, action_id: [10, null, 20]);

        Assert.Equal(steps, new EnemyMaster(1, action_id: [10, null, 20]));
        Assert.NotEqual(steps, new EnemyMaster(1, action_id: [20, null, 10]));
        Assert.NotEqual(new EnemyMaster(1, action_id: []), new EnemyMaster(1));
        Assert.NotEqual(new EnemyMaster(1, race: 0), new EnemyMaster(1));
        // The values are alike, so only the type can tell these two apart.
        Assert.False(new CharaRaceMaster(1, "ひと").Equals((object)new CharaRoleMaster(1, "ひと")));
    }

    [Fact]
    public void Write_every_column_a_line_each() => Assert.Equal(
        """
        {
          "ID": 7,
          "bgm_id": null,
          "enemy_id": [
            1010010,
            null
          ]
        }
        """, new EnemyGroupMaster(7, null, [1010010, null]).ToJson());
}
