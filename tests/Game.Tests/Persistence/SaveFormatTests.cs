/*
 * Pins the serialized form of the save records byte by byte. Each row pairs a record with its
 * expected MessagePack bytes, written as hex with spaces for reading, and the test compares both
 * the record and a copy read from those bytes. A separate test reads option files with fewer or
 * more entries than today's record. A change to a field's order, name, type or default shows up
 * here before it makes players' files unreadable.
 */
using MessagePack;
using Orvel.OutGame;

namespace Orvel.Game.Tests.Persistence;

/// <summary>Files of earlier runs must stay readable, so their bytes are fixed.</summary>
public class SaveFormatTests
{
    /// <summary>
    /// Some records are stored by position and others by field name. In the first kind a field must
    /// keep its place, in the second its name.
    /// </summary>
    public static TheoryData<SaveDataBase, string> Records => new()
    {
        { new SaveDataBase(), "90" },
        { new OptionSettingManager.SaveData(), "9C CA3F800000 C3 CA3F800000 C3 CA3F800000 C3 01 C3C3C3C3 02" },
        { new OptionSettingManager.SaveData { bgmVolume = 0.5f, flickDistanceLevel = 200 }, "9C CA3F000000 C3 CA3F800000 C3 CA3F800000 C3 01 C3C3C3C3 CCC8" },
        {
            new Tutorial(),
            "84 A44E616D65 A564756D6D79 A647656E646572 01 A850726F6772657373 82 A453746570 01 A450616765 00 AB4469616C6F67466C616773 00"
        },
        {
            new Dialog_FormationCharacter_SortFilter.Sort_and_FilterData { sortType = 2, attrivute = 5 },
            "95 02 C2 05 C3 00"
        },
        {
            new SortFilterControl_BuildUpCharacter.SortFilterData(),
            "84 A8736F727454797065 00 A4697355 70 C2 AE617474726962757465466C616773 00 B26275696C645570537461747573466C616773 00"
        },
        { new SortFilterControl_Friend.SortFilterData(), "81 A469735570 C3" },
        { Notices(), "91 80" },
        { Notices(new EventNoticeLog(3, 300)), "91 81 03 92 03 CD012C" },
    };

    [Theory]
    [MemberData(nameof(Records))]
    public void Records_have_the_bytes_they_always_had(SaveDataBase record, string bytes)
    {
        var expected = Convert.FromHexString(bytes.Replace(" ", ""));

        // The runtime type is passed because the parameter is declared as SaveDataBase, whose own
        // form is the empty 90.
        Assert.Equal(expected, MessagePackSerializer.Serialize(record.GetType(), record));
        Assert.Equal(expected, MessagePackSerializer.Serialize(record.GetType(), MessagePackSerializer.Deserialize(record.GetType(), expected)));
    }

    /// <summary>Files of games with fewer or more options.</summary>
    [Theory]
    [InlineData("92 CA00000000 C2", 0, 2)]
    [InlineData("9E CA00000000 C3 CA3F800000 C3 CA3F800000 C3 01 C3C3C3C3 05 C3 C3", 0, 5)]
    public void Options_that_a_file_lacks_keep_their_defaults(string bytes, float bgmVolume, int flickDistanceLevel)
    {
        // The short file ends after two entries, so the level stays 2. The long one carries 5 in
        // the twelfth place, and its two extra entries are ignored.
        var options = MessagePackManager.Deserialize<OptionSettingManager.SaveData>(Convert.FromHexString(bytes.Replace(" ", "")));

        Assert.Equal((bgmVolume, 1f, flickDistanceLevel), (options?.bgmVolume, options?.seVolume, options?.flickDistanceLevel));
    }

    /// <summary>
    /// Takes finished entries, so the expected bytes do not depend on a clock.
    /// </summary>
    private static EventNotice Notices(params EventNoticeLog[] shown)
    {
        var notices = new EventNotice();
        foreach (var notice in shown)
            notices.AddEntry(notice);
        return notices;
    }
}
