using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The film of a box: the party watches what comes out. It may pretend a smaller prize than the best one. A tap ends it.</summary>
public sealed class BoxGachaCutSceneView : Component
{
    private readonly List<Figure> _party = [];

    private bool _isOver;

    /// <summary>Ends when the player has seen it. What comes next appears out of its white.</summary>
    /// <param name="rarity">Of the best prize drawn.</param>
    public static async Task Play(int rarity)
    {
        using var guard = new TouchGuardScope();
        if (await MissionStaticMethods.Make<BoxGachaCutSceneView>(DefinePaths.BOXGACHA_CUTSCENE) is not { } film)
            return;
        film.ShowParty();
        var player = film.Get<ClipPlayer>()!;
        player.Play($"BoxGacha_{Choose(rarity, RandomSource.Shared.Next(1, 101))}");
        await MissionStaticMethods.Watch(film, () => film._isOver || !player.IsPlaying, film.OnSkip);
        Input.LetSeeOnce(); // A second tap would close what was drawn before the white has gone.
        film.FadeAway(player).Forget(film);
    }

    public void OnSkip() => _isOver = true;

    private async Task FadeAway(ClipPlayer player)
    {
        player.Play("BoxGacha_End");
        await player.WaitForEnd();
        Object.Destroy();
    }

    private static string Choose(int rarity, int roll) => rarity switch
    {
        event_box_gacha_prize_rarity_DEF.SUB_SPECIAL => "Semi",
        event_box_gacha_prize_rarity_DEF.SPECIAL => roll switch { > 96 => "Semi_Hexa", > 91 and < 96 => "Normal_Hexa", _ => "Special" },
        _ => "Normal",
    };

    private void ShowParty()
    {
        var party = OutGame_MiniCharaManager.GetPlayerFormationMasterIds();
        for (var i = 0; i < _party.Count; i++)
        {
            _party[i].Object.IsOn = i < party.Length;
            if (i < party.Length && MasterDataStore.Instance.GetCharaData(party[i]) is { } friend)
                _party[i].Skeleton = Skeleton.Load($"{ItemIcon.LookOf(friend.gra_id)}");
        }
    }
}
