using Orvel.Engine;
using Orvel.InGame;
using Parameter = Orvel.Game.SettingParameter.FromOutGameParamator;

namespace Orvel.Game.Tests.Battle;

/// <summary>Whole matches between two computers.</summary>
public sealed class MatchTests : GameTest
{
    private static readonly int Matches = Environment.GetEnvironmentVariable("ORVEL_LONG_TESTS") == "1" ? 100 : 1;

    private readonly List<string> _errors = [];

    public MatchTests()
    {
        Resources.Texts = TextArchive.Open(Path.Combine(Folders.Content, "texts", TextArchive.FileName));
        MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
    }

    [Fact]
    public void Both_sides_build_and_strike_until_one_falls()
    {
        for (var match = 0; match < Matches; match++)
            Play();
    }

    private void Play()
    {
        BattleHere.Prepare();
        Errors.Raised += (owner, error) => _errors.Add($"{owner}: {error}");
        var battle = BattleHere.OpenMatch();
        Assert.True(battle != null, string.Join('\n', _errors));
        var player = battle.Object.Add<MatchPlayAIManager>();
        player.Init(battle);
        var log = new List<string>();
        for (var second = 0; second < 1800 && !battle.isSettled && _errors.Count == 0; second++)
        {
            for (var frame = 0; frame < 30; frame++)
            {
                HeadlessLoop.Advance();
                if (battle.IsPlayersTurn())
                    player.ProceedAI();
            }
            if (second % 20 == 0)
                log.Add($"{second}: {Describe(battle)} | {Describe(battle.opponentOrvelBattleMain!)}");
        }
        Assert.Empty(_errors);
        Assert.True(battle.isSettled, string.Join('\n', log));
    }

    private static string Describe(MatchPlayOrvelBattleMain battle) =>
        $"turn {battle.TurnCount}, {battle.PartyMembersManagerObj.GetNowHP()}/{battle.PartyMembersManagerObj.GetMaxHP()} HP, {battle.LineManagerObj.GetNowOrvelHeightMeter()} m, waits for {(battle.initFinished ? BattleWaits.Describe(battle) : "loading")}";
}
