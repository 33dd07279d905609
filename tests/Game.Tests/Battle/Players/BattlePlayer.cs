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

    private readonly Random _chance = new(seed);

    /// <summary>Plays a quest from its first block to its end.</summary>
    public static BattleOutcome Play(_SD_QuestMaster quest, PlayerManner manner, int seed) => Play(quest.ID, EarnedParty.Before(quest), manner, seed);

    public static BattleOutcome Play(int quest, Formation party, PlayerManner manner, int seed)
    {
        BattleHere.SetChance(seed);
        var battle = BattleHere.Begin(quest, party);
        var player = new BattlePlayer(battle, manner, seed);
        var (begun, blocks) = (Clock.Time, 0);
        for (; !battle.isSettled && blocks < MostBlocks; blocks++)
            player.Act();
        var members = battle.PartyMembersManagerObj;
        var hp = battle.isSettled ? (double)members.GetNowHP() / members.GetMaxHP() : 0;
        return new BattleOutcome(hp, blocks, (Clock.Time - begun + blocks * Thought) / 60);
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

    /// <summary>As high as the player dares while its weight is over its foot, and the foot on the top of the structure; a little towards the wind.</summary>
    private (int Taps, float Place) BestStand(OrvelObject held)
    {
        // Nobody who plays well takes risks with the last of their HP.
        var party = battle.PartyMembersManagerObj;
        var daring = 2 * party.GetNowHP() < party.GetMaxHP() ? Math.Min(0, manner.Daring) : manner.Daring;
        var top = battle.blockController.GetOrvelMaxPos(isBackGroundIncluded: false, isDisturbBlockIncluded: true)?.X ?? 0;
        var (taps, foot, _) = Enumerable.Range(0, 12).Select(taps => Stand(held, taps, daring)).MaxBy(static x => x.Merit);
        return (taps, top - foot - WindDrift * MathF.Sign(battle.fieldStatusManagerObj.GetCrossWind_ForcePower().X));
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
