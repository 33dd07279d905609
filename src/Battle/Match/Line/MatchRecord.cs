using MessagePack;
using Orvel.Engine;
using Orvel.Rooms;

namespace Orvel.InGame;

/// <summary>What the two sides of a match tell each other. The number decides what is read, so nobody can send anything else.</summary>
[Union(0, typeof(ShareGameData_PlayerInfo))]
[Union(1, typeof(FallBeforeData))]
[Union(2, typeof(ShareGameData_OrvelObjects))]
[Union(3, typeof(ShareGameData_MatchPlayStatus))]
[Union(4, typeof(ShareGameData_ActiveSkillUse))]
[Union(5, typeof(MatchPlayAttackData))]
[Union(6, typeof(ShareGameData_MatchPlayDisturb))]
[Union(7, typeof(ShareGameData_MatchPlaySkillEffect))]
[Union(8, typeof(ShareGameData_MatchPlayDirectSkillTurnCountAddData))]
[Union(9, typeof(ShareGameData_MatchPlayGameOverData))]
[Union(10, typeof(ShareGameData_History))]
[Union(11, typeof(ShareGameData_MatchLogResult))]
public abstract record MatchRecord
{
    internal static byte[] Write(IEnumerable<MatchRecord> records) => MessagePackSerializer.Serialize<MatchRecord[]>([.. records], RoomWire.Options);

    /// <summary>What cannot be read is left out.</summary>
    internal static IEnumerable<MatchRecord> Read(byte[] data)
    {
        try { return MessagePackSerializer.Deserialize<MatchRecord?[]>(data, RoomWire.Options).OfType<MatchRecord>(); }
        catch (MessagePackSerializationException error)
        {
            Log.Warning($"What the opponent has sent cannot be read: {error.Message}");
            return [];
        }
    }
}
