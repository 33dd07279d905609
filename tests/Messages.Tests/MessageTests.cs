/*
 * Checks the JSON form of the messages. All finds the message types by reflection, so a new one is
 * tested without being listed, and Invoke calls the generic MessageJson methods for a type known
 * only at run time. The other tests take single messages to fix how null, wrong values, equality
 * and text output behave.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Orvel.Messages.Tests;

public class MessageTests
{
    private static readonly Type[] All =
        [.. typeof(Message).Assembly.GetExportedTypes().Where(type => type.IsSubclassOf(typeof(Message)))];

    /// <summary>Every message there is, made from an answer that lacks all its keys.</summary>
    public static TheoryData<Type> Messages => new(All);

    [Theory]
    [MemberData(nameof(Messages))]
    public void Writes_every_key_in_order_and_reads_itself_back(Type type)
    {
        // Read accepts an object without keys, so no sample values are needed for any type.
        var empty = (Message)Invoke(nameof(MessageJson.Read), type, "{}");

        var json = Encoding.UTF8.GetString((byte[])Invoke(nameof(MessageJson.Write), type, empty));
        var again = Invoke(nameof(MessageJson.Read), type, json);

        // The constructor's parameters set the expected order; a leading underscore is not part of
        // the key.
        var keys = type.GetConstructors()[0].GetParameters().Select(key => key.Name!.TrimStart('_'));
        Assert.Equal(keys, JsonDocument.Parse(json).RootElement.EnumerateObject().Select(key => key.Name));
        Assert.Equal(empty, again);
    }

    [Fact]
    public void No_message_has_to_be_met_first_while_the_game_starts()
    {
        // The context is found by name and its attributes are read as data, where the first
        // constructor argument is the registered type. A message that is not registered is left
        // over by Except.
        var known = typeof(Message).Assembly.GetType("Orvel.Messages.MessageContext")!.GetCustomAttributesData()
            .Where(line => line.AttributeType == typeof(JsonSerializableAttribute))
            .Select(line => line.ConstructorArguments[0].Value);

        Assert.Empty(All.Except(known));
    }

    [Fact]
    public void Writes_compact_text_with_absent_values_as_null()
    {
        var request = new UpdatePlayerRequest(player_name: "みなと", stamp_formation: [10095030, null]);

        Assert.Equal(
            """{"player_name":"みなと","home_character_id":null,"comment":null,"title_id":null,"shop":null,"gacha":null,"stamp_id":null,"gender":null,"clear_ranking":null,"stamp_formation":[10095030,null]}""",
            Encoding.UTF8.GetString(MessageJson.Write(request)));
    }

    /// <summary>
    /// In turn: null where a value must be, text for a number, one more than a long can hold, and
    /// JSON cut off halfway.
    /// </summary>
    [Theory]
    [InlineData("""{"quest_log_id":null}""")]
    [InlineData("""{"quest_log_id":"seven"}""")]
    [InlineData("""{"quest_log_id":9223372036854775808}""")]
    [InlineData("""{"quest_log_id":""")]
    public void Refuses_what_does_not_fit_its_key(string json) =>
        Assert.Throws<JsonException>(() => MessageJson.Read<GetQuestLogRequest>(json));

    [Theory]
    [InlineData("""{"mission_id":[1]}""", true)]
    [InlineData("""{"mission_id":null}""", false)]
    [InlineData("{}", false)]
    public void Lets_a_stranger_leave_out_only_what_may_be_absent(string json, bool accepted)
    {
        // Unlike Read, which takes an empty object, ReadStrictly refuses a missing key just as it
        // refuses null.
        var problem = Record.Exception(() => MessageJson.ReadStrictly<GetMissionRewardRequest>(Encoding.UTF8.GetBytes(json)));

        Assert.Equal(accepted, problem is null);
    }

    [Fact]
    public void Messages_that_say_the_same_are_equal()
    {
        // Arrays count by content and order, not by reference.
        SellEquipmentRequest one = new([1, 2]), same = new([1, 2]), other = new([2, 1]);

        Assert.Equal(one, same);
        Assert.Equal(one.GetHashCode(), same.GetHashCode());
        Assert.NotEqual(one, other);
    }

    [Fact]
    public void Text_names_the_message_and_its_keys() => Assert.Equal(
        "class MultiPlayPlayer {\n  player_id: 7\n  player_type: 1\n  player_name: \n  title_id: -2\n}\n",
        new MultiPlayPlayer(7, 1, null, -2).ToString());

    /// <summary>
    /// Read is narrowed to the overload that takes a string. Write is matched by name alone, so a
    /// second overload of it would make Single throw.
    /// </summary>
    private static object Invoke(string operation, Type message, object argument) =>
        typeof(MessageJson).GetMethods()
            .Single(method => method.Name == operation
                && (operation == nameof(MessageJson.Write) || method.GetParameters()[0].ParameterType == typeof(string)))
            .MakeGenericMethod(message)
            .Invoke(null, [argument])!;
}
