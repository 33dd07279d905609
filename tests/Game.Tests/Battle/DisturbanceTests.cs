/*
 * Lets enemies use their disturbing skills and checks what these do to blocks, party and ground,
 * and that they go away again. Most tests let the party suffer a skill first, then look up the
 * object it has left in the scene and drop blocks against it. Where something has to be seen or
 * broken in the middle of a turn, the test drops the block itself and watches each frame until it
 * is the player's turn again. What is compared afterwards, such as HP, charge or the list of
 * blocks, has to be read before the drop.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using Orvel.Engine;
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Game.Tests.Battle;

/// <summary>What enemies do to the field, and how it ends.</summary>
public sealed class DisturbanceTests : FightersTest
{
    /// <summary>
    /// IDs of enemy skills, as Suffer, Teach and Learn take them.
    /// </summary>
    private const int Lightning = 30, Fog = 40, BurningTop = 60, Fireballs = 70, Rocks = 130, Fans = 140, Comet = 150, Bumper = 160, Quake = 170,
        SwingingMine = 180, FloatingMine = 190, Attraction = 200, Repulsion = 210, AimedStone = 220, NoTurning = 230, FrozenTop = 240, Ice = 250, Fireworks = 260;

    /// <summary>What a block gives to whom it does not resemble.</summary>
    private const int ChargeOfBlock = 10;

    /// <summary>Where a block falls past the ground.</summary>
    private const float Beside = 3;

    /// <summary>A falling block meets it. Some take the block along, all but the cloud hurt, and one also costs charge.</summary>
    [Fact]
    public void What_hangs_over_the_field_does_to_falling_blocks_what_is_told() => Assert.All(
        MasterDataStore.Instance.Table<_SD_EnemySkillMaster>().Where(static x => Regex.IsMatch(x.explain_text, "に(ブロックが)?ふれると|はね返す")),
        skill =>
        {
            // Each skill gets a battle of its own, so that neither lost HP nor things left hanging
            // reach the next one.
            Renew();
            Begin();
            Suffer(skill.ID);
            // Half a charge leaves room both to lose some and to gain some.
            foreach (var member in Party.partyCharas)
                member.ChargeSkill(member.GetSpecialAttackCountMax() / 2);
            // Must be read before the block falls. The block is held on to as well, because the
            // field goes on to another one after the drop.
            var (hp, charge, block) = (Party.GetNowHP(), Leader.specialAttackCount, Blocks.GeneOrvelObject!);
            block.attribute = 0;
            LetMeet(block, Scenes.FindAll<DisturbObject>()[0]);
            // What is expected comes from the skill's own text, which must say whether the block
            // vanishes, the party is hurt or charge is lost. The text stands on both sides of each
            // comparison only so that a failure names the skill.
            Assert.Equal((skill.explain_text, skill.explain_text.Contains("消え")), (skill.explain_text, !block.IsAlive()));
            Assert.Equal((skill.explain_text, skill.explain_text.Contains("ダメージ")), (skill.explain_text, Party.GetNowHP() < hp));
            // Charge is compared only when the turn is over, since the block gives its own share
            // too. With 50 before, a skill that costs charge must leave less than 60, and any
            // other at least 60.
            WaitFor(() => IsPlayersTurn);
            Assert.Equal((skill.explain_text, skill.explain_text.Contains("スキルもへる")), (skill.explain_text, Leader.specialAttackCount < charge + ChargeOfBlock));
        });

    /// <summary>They strike again and again, but leave with their status, also when they have just struck.</summary>
    [Fact]
    public void Fans_leave_although_they_have_struck()
    {
        Suffer(Fans);
        var fans = Scenes.Find<SpinningSword>()!;
        // Puts the fans into the state after a hit by hand, just before their status is taken
        // away.
        fans.ShareHit(Blocks.GeneOrvelObject!);
        Statuses.ClearedReset();
        WaitFor(() => !fans.IsAlive());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Lightning_takes_blocks_only_while_it_runs(bool isRunning)
    {
        Suffer(Lightning);
        var lightning = Scenes.Find<DisturbHorizonLaserMother>()!;
        // Waits for the lit phase in both cases. The next wait then ends at once for true, and for
        // false only when the laser has gone out after being lit.
        WaitFor(() => lightning.isLaserActive);
        WaitFor(() => lightning.isLaserActive == isRunning);
        var (hp, block) = (Party.GetNowHP(), Blocks.GeneOrvelObject!);
        Drop();
        Assert.Equal((isRunning, isRunning), (Party.GetNowHP() < hp, !block.IsAlive()));
    }

    /// <summary>Whoever drops his block at once is not always safe.</summary>
    [Fact]
    public void Lightning_begins_lit_and_goes_on_after_a_turn_in_which_it_was()
    {
        Suffer(Lightning);
        var lightning = Scenes.Find<DisturbHorizonLaserMother>()!;
        Assert.True(lightning.isLaserActive);
        WaitFor(() => !lightning.isLaserActive);
        WaitFor(() => lightning.isLaserActive);
        // The laser is stopped while lit, ninety frames pass, and it must still be lit one frame
        // after it goes on.
        lightning.SetPause(true);
        Frames(90);
        lightning.SetPause(false);
        Frames(1);
        Assert.True(lightning.isLaserActive);
        lightning.SetPause(true);
    }

    /// <summary>Blocks that are dropped in the middle land aside.</summary>
    [Theory]
    [InlineData(Attraction, 1)]
    [InlineData(Repulsion, -1)]
    public void Falling_blocks_are_drawn_aside(int skill, int towards)
    {
        Suffer(skill);
        var (block, point) = (Blocks.GeneOrvelObject!, Scenes.Find<ForcePoint>()!);
        // The block may only be dropped once the point has appeared, or it could fall without
        // being drawn.
        WaitFor(() => point.isAppeared);
        Battle.OrvelBattleTouchManagerObj.Drop(block);
        WaitFor(() => block.isHitGround || !block.IsAlive());
        // The product of the signs is 1 if block and point are on the same side of the middle and
        // -1 if they are on opposite sides. A block at -0.3 with a point at 2 gives -1, as
        // repulsion should. A block exactly in the middle gives 0 and fails both cases.
        Assert.Equal(towards, Math.Sign(block.Object.WorldPosition.X) * Math.Sign(point.Object.WorldPosition.X));
    }

    /// <summary>
    /// The two numbers bound how many foreign or heavier blocks may be left on the field. Ice may
    /// slip off altogether, and fireballs must leave none.
    /// </summary>
    [Theory]
    [InlineData(Rocks, 1, 2)]
    [InlineData(Ice, 0, 2)]
    [InlineData(Comet, 1, 1)]
    [InlineData(Fireballs, 0, 0)]
    public void What_falls_stays_unless_it_slips_or_bursts(int skill, int least, int most)
    {
        // Two blocks side by side give what falls something to land on. They are in the list taken
        // next, so they don't count as new.
        foreach (var x in (float[])[-0.5f, 0.5f])
            Drop(x);
        var before = Blocks.SpawnorvelObjects.ToArray();
        Suffer(skill);
        Assert.InRange(Blocks.SpawnorvelObjects.Except(before).Count(x => x is DisturbOrvelObject or OrvelObject { isMassUp: true }), least, most);
        // Old and new blocks alike must have come to rest by the time the turn is over.
        Assert.All(Blocks.SpawnorvelObjects, static x => Assert.False(x.Body.IsLive));
    }

    /// <summary>It costs nothing that it leaves the field then.</summary>
    [Fact]
    public void A_continue_blows_off_what_enemies_have_dropped()
    {
        Suffer(Rocks);
        var rock = Blocks.SpawnorvelObjects.OfType<DisturbOrvelObject>().First();
        // With a single HP left, the block that falls past the ground is enough to end the battle,
        // which makes the continue possible.
        Party.SetHPDirect(1);
        Drop(Beside);
        Continue();
        // The rock has to be out of the list at once, while its object may take a while to
        // disappear.
        Assert.DoesNotContain(rock, Blocks.SpawnorvelObjects);
        WaitFor(() => !rock.IsAlive());
        Assert.Equal(Party.GetMaxHP(), Party.GetNowHP());
    }

    [Fact]
    public void The_highest_block_burns_or_freezes_for_a_while()
    {
        // Frost is checked before the fire comes, since the second skill may strike the same
        // block.
        Suffer(FrozenTop);
        Assert.Contains(Blocks.SpawnorvelObjects, static x => x is OrvelObject { isFreeze: true });
        Suffer(BurningTop);
        Assert.Contains(Blocks.SpawnorvelObjects, static x => x is OrvelObject { isOnFire: true });
    }

    /// <summary>It is aimed in one turn and falls in the next.</summary>
    [Fact]
    public void An_aimed_stone_falls_after_the_next_drop()
    {
        Suffer(AimedStone);
        Assert.NotNull(Scenes.Find<DisturbLockOnBlockSpawner>());
        // Taken after the aiming and before the drop, so that the stone can be told from the
        // blocks that were there.
        var known = Blocks.SpawnorvelObjects.ToHashSet();
        var hasFallen = false;
        Battle.OrvelBattleTouchManagerObj.Drop(Blocks.GeneOrvelObject!);
        WaitFor(() =>
        {
            // The stone is falling only for part of the turn, so each frame is looked at and one
            // sighting is kept. The wait itself ends with the turn, whether or not a stone was
            // seen.
            hasFallen |= Blocks.GeneOrvelObject is { isFall: true } stone && !known.Contains(stone) && Battle.physicsSimulateController.IsFieldStatusRigidMoveEffectUpdateWait;
            return IsPlayersTurn;
        }, 2 * Patience);
        Assert.True(hasFallen);
        Assert.Null(Scenes.Find<DisturbLockOnBlockSpawner>());
    }

    [Theory, InlineData(false), InlineData(true)]
    public void An_aimed_stone_goes_with_whoever_has_aimed_it(bool isBeaten)
    {
        const int ThreeEnemies = 13000910;
        Renew();
        Begin(ThreeEnemies);
        // The long pause keeps the enemy from aiming a second time, and the two others keep the
        // battle going when this one is beaten.
        Enemy.Learn(AimedStone, pause: 99);
        Drop();
        Recover();
        var blocks = Blocks.SpawnorvelObjects.Count;
        if (isBeaten)
            Enemy.DamageHP(int.MaxValue);
        // This block falls past the ground and adds nothing to the count. One block more can
        // therefore only be the stone, which must not come once its enemy is gone.
        Drop(3);
        Assert.Equal(isBeaten ? blocks : blocks + 1, Blocks.SpawnorvelObjects.Count);
    }

    [Fact]
    public void After_a_quake_the_ground_is_where_it_was()
    {
        var ground = Battle.baseGroundManager.getUseBackGround()!.Object;
        var place = ground.Position;
        Suffer(Quake);
        Assert.Equal(place, ground.Position);
    }

    /// <summary>Every trick is over after its turns, and leaves nothing over the field.</summary>
    [Theory]
    [InlineData(Lightning)]
    [InlineData(Fog)]
    [InlineData(Fans)]
    [InlineData(Bumper)]
    [InlineData(SwingingMine)]
    [InlineData(FloatingMine)]
    [InlineData(Attraction)]
    [InlineData(Repulsion)]
    [InlineData(NoTurning)]
    [InlineData(Fireworks)]
    public void Tricks_end_after_their_turns(int skill)
    {
        Suffer(skill);
        for (var turn = 0; turn < 4; turn++)
            Drop(2.5f);
        // The statuses must be gone right after the fourth drop. What they have put over the field
        // gets time to fade.
        Assert.Empty(Statuses.FieldStatusList);
        WaitFor(static () => Scenes.Find<DisturbObject>() == null && Scenes.Find<DisturbEffectControllerBase>() == null);
    }

    /// <summary>Shows that end half-way hold nobody up.</summary>
    [Fact]
    public void Nobody_waits_for_a_show_that_is_gone()
    {
        foreach (var skill in (int[])[Fog, Fans, Bumper, FloatingMine, Fireworks, AimedStone, Rocks, FrozenTop])
        {
            // The skill is only taught here and the drop made by hand, because the shows have to
            // be destroyed while the turn is still running.
            Teach(skill);
            Battle.OrvelBattleTouchManagerObj.Drop(Blocks.GeneOrvelObject!);
            WaitFor(() =>
            {
                // Lets a show run for a few frames before it is cut off: one that begins in frame
                // 45 is destroyed in frame 60. The turn has to come back all the same.
                if (Clock.Frame % 20 == 0)
                    foreach (var show in Scenes.FindAll<DisturbEffectControllerBase>())
                        show.Object.Destroy();
                return IsPlayersTurn;
            }, 2 * Patience);
            Recover();
        }
    }

    /// <summary>
    /// Drops the block and holds it just above the thing in every frame until they have met,
    /// wherever the thing moves. The meeting is remembered once seen, because a hit may show only
    /// for a moment. Neither place is touched once one of the two is gone.
    /// </summary>
    private void LetMeet(OrvelObject block, DisturbObject thing)
    {
        var isStruck = false;
        Battle.OrvelBattleTouchManagerObj.Drop(block);
        WaitFor(() =>
        {
            if (!isStruck && block.IsAlive() && thing.IsAlive())
                block.Object.WorldPosition = thing.Object.WorldPosition + new Vector2(0, 0.2f);
            isStruck |= !thing.IsAlive() || thing is HitObject { isHit: true } or BumperObject { isHit: true };
            return isStruck;
        });
    }
}
