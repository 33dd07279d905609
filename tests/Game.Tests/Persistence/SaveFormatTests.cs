using MessagePack;

namespace Orvel.Game.Tests.Persistence;

/// <summary>Files of earlier runs must stay readable, so their bytes are fixed.</summary>
public class SaveFormatTests
{
    public static TheoryData<SaveDataBase, string> Records => new()
    {
        { new SaveDataBase(), "90" },
        { new OptionSettingManager.SaveData(), "9C CA3F800000 C3 CA3F800000 C3 CA3F800000 C3 01 C3C3C3C3 02" },
        { new OptionSettingManager.SaveData { bgmVolume = 0.5f, flickDistanceLevel = 200 }, "9C CA3F000000 C3 CA3F800000 C3 CA3F800000 C3 01 C3C3C3C3 CCC8" },
        {
            new Tutorial(),
            "84 A44E616D65 A564756D6D79 A647656E646572 01 A850726F6772657373 82 A453746570 01 A450616765 00 AB4469616C6F67466C616773 00"
        },
        { Notices(), "91 80" },
        { Notices(new EventNoticeLog(3, 300)), "91 81 03 92 03 CD012C" },
    };

    [Theory]
    [MemberData(nameof(Records))]
    public void Records_have_the_bytes_they_always_had(SaveDataBase record, string bytes)
    {
        var expected = Convert.FromHexString(bytes.Replace(" ", ""));

        Assert.Equal(expected, MessagePackSerializer.Serialize(record.GetType(), record));
        Assert.Equal(expected, MessagePackSerializer.Serialize(record.GetType(), MessagePackSerializer.Deserialize(record.GetType(), expected)));
    }

    private static EventNotice Notices(params EventNoticeLog[] shown)
    {
        var notices = new EventNotice();
        foreach (var notice in shown)
            notices.AddEntry(notice);
        return notices;
    }
}
