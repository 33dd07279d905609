using System.Text.Json.Serialization;
using Orvel.Server.Players.Sections;

namespace Orvel.Server.Players;

/// <summary>Knows how to write and read what is stored of a player.</summary>
[JsonSourceGenerationOptions(
    GenerationMode = JsonSourceGenerationMode.Metadata,
    IgnoreReadOnlyProperties = true,
    PreferredObjectCreationHandling = JsonObjectCreationHandling.Populate)]
[JsonSerializable(typeof(ProfileSection))]
[JsonSerializable(typeof(ShopSection))]
[JsonSerializable(typeof(ItemSection))]
[JsonSerializable(typeof(CharacterSection))]
[JsonSerializable(typeof(FormationSection))]
[JsonSerializable(typeof(QuestSection))]
[JsonSerializable(typeof(GachaSection))]
[JsonSerializable(typeof(MissionSection))]
[JsonSerializable(typeof(EventSection))]
[JsonSerializable(typeof(MatchSection))]
[JsonSerializable(typeof(InviteSection))]
[JsonSerializable(typeof(CrystalSection))]
[JsonSerializable(typeof(DiarySection))]
[JsonSerializable(typeof(QuestPlay))]
[JsonSerializable(typeof(RankMatchPlay))]
[JsonSerializable(typeof(CoopPlay))]
sealed partial class StateContext : JsonSerializerContext;
