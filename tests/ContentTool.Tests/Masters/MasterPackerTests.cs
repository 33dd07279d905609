/*
 * Runs MasterPacker over a ContentCopy of the game's tables, mostly after spoiling one spot. Pack
 * returns its faults as text and writes a JSON file for each table when there are none; Make
 * returns the tables in memory, where the tests look at single records. The tests lean on the
 * shipped data: the texts they replace, the ids and the line numbers must be found in the tables,
 * so an edit there can call for one here.
 */
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.ContentTool.Tests;

public class MasterPackerTests
{
    [Fact]
    public void The_game_can_read_every_table()
    {
        using var content = new ContentCopy();

        Assert.Empty(MasterPacker.Pack(content.Path, content.Target));

        // Goes by the game's own list, so a table that the packer leaves out fails here for want
        // of its file.
        foreach (var table in MasterTableList.All)
            table.Read(File.ReadAllBytes(Path.Combine(content.Target, table.Name + ".json")), strict: true);
    }

    [Theory]
    [InlineData("quests", "カザグルリ カザグルリ", "カザグリ カザグルリ", "quests.csv(3)", "waves", "Did you mean 'カザグルリ'?")]
    [InlineData("quests", "11000020,101,2,0", "11000010,101,2,0", "quests.csv(3)", "error : id: ", "quests.csv(2) has the same")]
    [InlineData("quests", "height:45", "hight:45", "quests.csv(3)", "missions", "height:45")]
    [InlineData("quests", "%,0,height", ",0,height", "quests.csv(2)", "fall_damage", "a share like")]
    [InlineData("quests", "オーブ*50", "オ ーブ*50", "quests.csv(2)", "first_clear", "no item is called 'オ'")]
    [InlineData("quests", "11000790,", "11000791,", "QuestMaster", "the game asks for 11000790", "by number")]
    [InlineData("coop_quests", "15000020,", "15000099,", "coop_quests.csv(3)", "quest", "there is no such quest")]
    [InlineData("coop_quests", "15000010,もん石*30", "15000010,", "coop_quests.csv(2)", "daily_reward", "needs one reward")]
    [InlineData("equipment_abilities", "5021,ともしびのハンマー", "5021,ともしびの剣", "equipment.csv", "rarity", "room for 1")]
    [InlineData("relic_growth", "1,60,", "1,1,", "relic_growth.csv(2)", "error", "zero")]
    [InlineData("turn_limits", "13000910,", "13000911,", "turn_limits.csv(2)", "quest", "there is no such quest")]
    [InlineData("StageMaster", "2001,", "2007,", "quests.csv", "error : stage: ", "there is no 2001 in StageMaster.csv")]
    [InlineData("quests", "けいこの剣,101,", "けいこの剣,999,", "quests.csv(2)", "error : drops: ", "there is no 999 in drops.csv")]
    [InlineData("StageMaster", "base_id", "bas_id", "StageMaster.csv(1)", "no column bas_id", "Did you mean 'base_id'?")]
    [InlineData("StageMaster", "2002,2,", "2002,two,", "StageMaster.csv(4)", "base_id", "'two' is not a whole number")]
    [InlineData("MissionMaster", "TOTAL_LOGIN", "LOGIN", "MissionMaster.csv(2)", "judge_type", "Did you mean 'TOTAL_LOGIN'?")]
    [InlineData("MissionMaster", "TOTAL_LOGIN", "PLAY_AREANA", "MissionMaster.csv(2)", "judge_type", "nobody could clear it")]
    [InlineData("MissionMaster", "オーブ*3000", "オーブ*3000 マニー*50", "MissionMaster.csv(2)", "reward_type+reward_id+reward_num", "needs one reward")]
    [InlineData("characters", "10600400,", "10600500,", "characters.csv(25)", "error : id: ", "there is no 10600500 in voices.csv")]
    [InlineData("characters", "10600400,", "10600500,", "characters.csv(25)", "error : id: ", "there is no 10600500 in home_lines.csv")]
    [InlineData("skills", "TRICKCOMBOOVER:2", "TRICKCOMBOOVER", "skills.csv(2)", "when", "a code and a value")]
    [InlineData("enemies", "0.035,A3", "0.035,", "enemies.csv(2)", "cycle", "needs what it does")]
    [InlineData("enemies", "W2 A3", "gust12 A3", "enemies.csv(5)", "cycle", "enemy_skills.csv has no 'gust'")]
    [InlineData("levels", "\n7,", "\n777,", "ExpCharacterMaster", "without a gap", "7 is missing")]
    [InlineData("BeginnerSupportMaster", "15 13 13 13", "15 13 13", "BeginnerSupportMaster.csv(2)", "block1fall", "3 entries instead of 4")]
    [InlineData("items", "どの国でも使えるお金。", "どの国でも、どの町でも、どの店でも、だれでも使えるお金。", "items.csv(2)", "error : text: ", "room for 30")]
    [InlineData("pictures", "CountryMaster,1,", "CountryMaster,9,", "pictures.csv(2)", "id", "CountryMaster has no record 9")]
    public void A_mistake_is_named_with_its_place(string table, string text, string mistake, string place, string column, string hint)
    {
        using var content = new ContentCopy();
        content.Replace(table, text, mistake);

        var faults = MasterPacker.Pack(content.Path, content.Target);

        // One fault must hold all three texts; others may stand beside it. A single fault is
        // enough to keep the target folder from being made.
        Assert.Contains(faults, fault => fault.Contains(place) && fault.Contains(column) && fault.Contains(hint));
        Assert.False(Directory.Exists(content.Target));
    }

    [Fact]
    public void A_mistake_is_told_once_and_makes_nothing_else_look_wrong()
    {
        using var content = new ContentCopy();
        content.Replace("enemies", ",ツムジネズ,風,", ",ツムジネズ,かぜ,");
        Assert.Contains("attribute", Assert.Single(MasterPacker.Pack(content.Path, content.Target)));

        // Comes on top of the first change. The bad かぜ is still in its cell, yet with the column's
        // name gone only the missing column may be told.
        content.Replace("enemies", ",attribute,", ",atribute,");
        Assert.Contains("attribute is missing", Assert.Single(MasterPacker.Pack(content.Path, content.Target)));
    }

    [Fact]
    public void A_number_without_a_picture_is_named()
    {
        using var content = new ContentCopy();

        // The store is empty, so whatever picture is asked for is missing. Without a store the
        // same tables pack without a fault, as the first test shows.
        var faults = MasterPacker.Pack(content.Path, content.Target, new SpriteStore([], []));

        Assert.Contains(faults, fault => fault.Contains("items.csv(2)") && fault.EndsWith("there is no picture icon_item_00001"));
    }

    [Fact]
    public void Selling_equipment_gives_back_four_fifths_of_the_material()
    {
        using var content = new ContentCopy();
        var tables = MasterPacker.Make(content.Path);
        var gradeUps = tables.Records<_SD_EquipmentGradeUpMaster>().ToDictionary(costs => costs.ID);

        Assert.All(tables.Records<_SD_EquipmentMaster>(), piece =>
        {
            for (var grade = 1; grade <= 10; grade++)
            {
                // The material spent to reach a grade is the sum of the steps before it, so
                // nothing for grade 1. energy_calc is a percentage on top of synthetic_basicexp:
                // with a base of 100 and 50 spent, the price must be 100 + 50 * 4 / 5 = 140, which
                // takes an energy_calc of 40.
                var spent = gradeUps[piece.equipment_grade_id].required_number.Take(grade - 1).Sum();
                var price = (piece.energy_calc[grade - 1] + 100) * piece.synthetic_basicexp / 100;
                Assert.Equal(piece.synthetic_basicexp + spent * 4 / 5, price);
            }
        });
    }

    [Fact]
    public void A_cycle_names_skills_by_keys_of_any_length()
    {
        using var content = new ContentCopy();
        // The first W2 A3 in the table has to belong to the enemy with gra_id 100040. Turn 2 shows
        // how t12 is divided: the 1 belongs to the key, t1, and only the 2 is the number.
        content.Replace("enemies", "W2 A3", "t12 A3");
        var bomb = MasterPacker.Make(content.Path).Records<_SD_EnemyMaster>().First(static x => x.gra_id == 100040);
        Assert.Equal((380, 2), (bomb.action_id[0], bomb.action_turn[0]));
    }

    [Fact]
    public void Whatever_a_gacha_draws_it_draws_from_one_group_only()
    {
        using var content = new ContentCopy();
        var tables = MasterPacker.Make(content.Path);
        var gachas = tables.Records<_SD_GachaLotteryGroupMaster>().ToDictionary(group => group.ID, group => group.gacha_core_master_id);

        // Entries name only their group, so the map leads from there to the gacha. A character may
        // be in several gachas, but a second entry in the same one, whether through another group
        // or the same, makes the distinct count smaller.
        var drawn = tables.Records<_SD_GachaLotteryMaster>()
            .Select(entry => (gachas[entry.gacha_lottery_group_master_id], entry.chara_master_id)).ToArray();

        Assert.Equal(drawn.Distinct().Count(), drawn.Length);
        // The hero's two ids, one for each gender, cannot be drawn.
        Assert.DoesNotContain(drawn, entry => entry.chara_master_id is 10100100 or 10100200);
    }

    [Fact]
    public void A_scene_is_played_as_soon_as_it_is_written()
    {
        using var content = new ContentCopy();
        // The copy has no stories, so these two scenes are the only ones. Scene 122 then turns up
        // after quest 11000020, while a quest whose scenes are not written gets 0 for both. A talk
        // is headed by the character's id instead and gives one home message with a message_id.
        Directory.CreateDirectory(Path.Combine(content.Path, "stories"));
        File.WriteAllText(Path.Combine(content.Path, "stories", "chapter1.story"), "== 122 曲がった風車\nbg ソヨラ 朝\n");
        File.WriteAllText(Path.Combine(content.Path, "stories", "talks.story"), "== 10100300 毛糸の親方\n");

        Assert.Empty(MasterPacker.Pack(content.Path, content.Target));

        var tables = MasterPacker.Make(content.Path);
        var scenes = tables.Records<_SD_QuestMaster>().ToDictionary(quest => quest.ID, quest => (quest.pre_scenario_adv_id, quest.post_scenario_adv_id));
        Assert.Equal((0, 122), scenes[11000020]);
        Assert.Equal((0, 0), scenes[11000010]);
        Assert.Equal(10100300, Assert.Single(tables.Records<_SD_HomeMessageMaster>(), line => line.message_id > 0).message_chara_id);
    }
}
