using System.Numerics;
using Orvel.Engine;
using Orvel.InGame;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game.Tests.Battle;

/// <summary>Plays battles in a manner of their own.</summary>
internal sealed class BattlePlayer(OrvelBattleMain battle, PlayerManner manner, int seed)
{
    /// <summary>Seconds that a calm player thinks about a block.</summary>
    private const int Thought = 12;

    /// <summary>Who has not won by then never will.</summary>
    private const int MostBlocks = 60;

    /// <summary>Lightning comes and goes within this many frames.</summary>
    private const int LongestLightning = 300;

    /// <summary>How far a wind carries a falling block.</summary>
    private const float WindDrift = 0.22f;

    /// <summary>So far from the middle there is something to stand on.</summary>
    private const float Reach = 0.96f;

    /// <summary>Nothing is gained by standing more firmly.</summary>
    private const float SafeHold = 0.25f;

    private readonly Random _chance = new(seed);

    /// <summary>Plays a quest from its first block to its end.</summary>
    public static BattleOutcome Play(_SD_QuestMaster quest, PlayerManner manner, int seed) => Play(quest.ID, EarnedParty.Before(quest), manner, seed);

    public static BattleOutcome Play(int quest, Formation party, PlayerManner manner, int seed)
    {
        BattleHere.SetChance(seed);
        var battle = BattleHere.Begin(quest, party);
        var (player, witness) = (new BattlePlayer(battle, manner, seed), new BattleWitness(battle, Thought));
        while (!battle.isSettled && witness.Blocks < MostBlocks)
            witness.Add(player.Act);
        return witness.Outcome;
    }

    /// <summary>Uses skills, then drops the held block and waits for the next one or the end.</summary>
    public void Act()
    {
        if (_chance.NextSingle() < manner.UsesSkills)
            UseSkills();
        if (battle.isSettled)
            return;
        if (manner.Aims)
            Aim();
        if (manner.WaitsForDark)
            LetLightningPass();
        if (battle.IsPlayersTurn())
            Drop();
        battle.WaitForTurn();
    }

    private void UseSkills()
    {
        foreach (var member in battle.PartyMembersManagerObj.partyCharas.Where(static x => x.isUseActiveSkill()).ToArray())
        {
            if (battle.isSettled || !battle.IsPlayersTurn())
                return;
            battle.OnActiveSkillUse(member.manageNum);
            battle.WaitForTurn();
        }
    }

    private void Aim()
    {
        var first = battle.EnemysManagerObj.GetEnemyAliveList().MinBy(static x => (x.GetTurnNum(), x.GetNowHP()));
        if (first != null && first.manageNum != battle.targetedEnemy)
            battle.uiController.OnTargetButtonByEnemyManager(first.manageNum);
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

    private void Drop()
    {
        var held = battle.blockController.GeneOrvelObject!;
        var slip = (2 * _chance.NextSingle() - 1) * manner.Slip;
        var (taps, place) = _chance.NextSingle() < manner.Care ? BestStand(held) : (2 * _chance.Next(6), 0);
        held.Object.Angle -= 30 * taps;
        held.Object.Position = new Vector2(place + slip, held.Object.Position.Y);
        battle.OrvelBattleTouchManagerObj.Drop(held);
    }

    /// <summary>As high as the player dares while it holds, not far from the middle, and a little towards the wind.</summary>
    private (int Taps, float Place) BestStand(OrvelObject held)
    {
        var below = battle.blockController.SpawnorvelObjects.OfType<OrvelObject>().Where(x => x != held).SelectMany(static x => x.hexCenterList.Select(x.Object.ToWorld))
            .Concat(battle.baseGroundManager.getUseBackGround() is { } ground ? ground.hexCenterList.Select(ground.Object.ToWorld) : []).ToArray();
        // Nobody who plays well takes risks with the last of their HP.
        var party = battle.PartyMembersManagerObj;
        var daring = 2 * party.GetNowHP() < party.GetMaxHP() ? manner.Daring / 4 : manner.Daring;
        var (taps, place, _) = Enumerable.Range(0, 12).SelectMany(taps => Stands(held, taps, below, daring)).MaxBy(static x => x.Merit);
        return (taps, place - WindDrift * MathF.Sign(battle.fieldStatusManagerObj.GetCrossWind_ForcePower().X));
    }

    private static IEnumerable<(int Taps, float Place, float Merit)> Stands(OrvelObject held, int taps, Vector2[] below, float daring)
    {
        var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(held.Object.WorldAngle - 30 * taps));
        var cells = Array.ConvertAll(held.hexCenterList, x => Vector2.Transform(x, turn));
        for (var x = -Reach; x <= Reach; x += Reach / 16)
        {
            var (top, hold) = Landing.Of(cells, x, below);
            yield return (taps, x, daring * top + 3 * MathF.Min(hold, SafeHold) - 0.2f * MathF.Abs(x));
        }
    }
}
