using System.Numerics;
using Orvel.Engine;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;

namespace Orvel.Benchmarks;

/// <summary>Plays a battle in a manner of their own.</summary>
internal sealed class BattlePlayer(PlayerManner manner, int seed)
{
    /// <summary>Lightning comes and goes within this many frames.</summary>
    private const int LongestLightning = 300;

    private readonly Random _chance = new(seed);

    /// <summary>Uses skills, then drops the held block and waits for the next one or the end.</summary>
    public void Act(OrvelBattleMain battle)
    {
        if (_chance.NextSingle() < manner.UsesSkills)
            UseSkills(battle);
        if (battle.isSettled)
            return;
        if (manner.WaitsForDark)
            LetLightningPass();
        if (battle.IsPlayersTurn())
            Drop(battle);
        HeadlessBattle.WaitForTurn(battle);
    }

    private static void UseSkills(OrvelBattleMain battle)
    {
        foreach (var member in battle.PartyMembersManagerObj.partyCharas.Where(static x => x.isUseActiveSkill()).ToArray())
        {
            if (battle.isSettled || !battle.IsPlayersTurn())
                return;
            battle.OnActiveSkillUse(member.manageNum);
            HeadlessBattle.WaitForTurn(battle);
        }
    }

    /// <summary>Waits until the lightning has struck and gone out, which leaves the longest time to fall past it.</summary>
    private static void LetLightningPass()
    {
        if (Scenes.Find<DisturbHorizonLaserMother>() is not { isPause: false } lightning)
            return;
        for (var (frames, hasStruck) = (0, false); frames < LongestLightning && !(hasStruck && !lightning.isLaserActive); frames++)
        {
            hasStruck |= lightning.isLaserActive;
            HeadlessLoop.Advance();
        }
    }

    private void Drop(OrvelBattleMain battle)
    {
        var held = battle.blockController.GeneOrvelObject!;
        var slip = (2 * _chance.NextSingle() - 1) * manner.Slip;
        var (taps, place) = _chance.NextSingle() < manner.Care ? BestStand(battle, held) : (2 * _chance.Next(6), 0);
        held.Object.Angle -= 30 * taps;
        held.Object.Position = new Vector2(place + slip, held.Object.Position.Y);
        battle.OrvelBattleTouchManagerObj.Drop(held);
    }

    /// <summary>As high as the player dares while its weight is over its foot, and the foot on the top of the structure.</summary>
    private (int Taps, float Place) BestStand(OrvelBattleMain battle, OrvelObject held)
    {
        // Nobody who plays well takes risks with the last of their HP.
        var party = battle.PartyMembersManagerObj;
        var daring = 2 * party.GetNowHP() < party.GetMaxHP() ? Math.Min(0, manner.Daring) : manner.Daring;
        var top = battle.blockController.GetOrvelMaxPos(isBackGroundIncluded: false, isDisturbBlockIncluded: true)?.X ?? 0;
        var (taps, foot, _) = Enumerable.Range(0, 12).Select(taps => Stand(held, taps, daring)).MaxBy(static x => x.Merit);
        return (taps, top - foot);
    }

    private static (int Taps, float Foot, float Merit) Stand(OrvelObject block, int taps, float daring)
    {
        var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(block.Object.WorldAngle - 30 * taps));
        var cells = Array.ConvertAll(block.hexCenterList, x => Vector2.Transform(x, turn));
        var low = cells.Min(static x => x.Y);
        var foot = cells.Where(x => x.Y < low + 0.1f).Average(static x => x.X);
        return (taps, foot, daring * (cells.Max(static x => x.Y) - low) - 3 * MathF.Abs(cells.Average(static x => x.X) - foot));
    }
}
