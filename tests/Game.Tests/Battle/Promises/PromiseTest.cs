using System.Numerics;
using Orvel.InGame;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game.Tests.Battle;

/// <summary>What the player reads is what happens: to those whom it names, as much and as long as it says, and nothing else.</summary>
public abstract partial class PromiseTest : FightersTest
{
    protected const int Strong = 60, ManyTricks = 600;

    protected const string Attributes = "風雷水火木土";

    /// <summary>Turns that no test lasts.</summary>
    protected const int Never = 99;

    /// <summary>Where a block falls past the ground.</summary>
    protected const float Beside = 2.5f;

    private const int ThreeEnemies = 13000910, Lasting = 100_000_000;

    private static readonly string[] Weapons = ["剣", "ハンマー", "槍", "弓", "爪", "杖"];

    /// <summary>Enemies outlive whatever the party does, and not all alike.</summary>
    protected PromiseTest()
    {
        foreach (var enemy in All<_SD_EnemyMaster>())
            enemy.hp = Lasting * (1 + enemy.attribute % 2 + enemy.race % 3);
        Restart();
    }

    protected static T[] All<T>() where T : class => MasterDataStore.Instance.Table<T>().ToArray();

    protected List<EnemyManager> Enemies => Battle.EnemysManagerObj.EnemyList;

    protected int DamageByEnemies => Records.take_dmage;

    protected InGameWaveHistoryData Records => Battle.GetWaveHistoryData(Battle.GetTurnActor(), Battle.GetNowWaveCountForWaveHistory());

    protected OrvelObject First => (OrvelObject)Blocks.SpawnorvelObjects[0];

    /// <summary>Another battle against three who only wait. Nobody brings abilities, which would mix in.</summary>
    protected void Restart(int[]? characters = null) => Restart(BattleParty.AtLevel(Strong, characters));

    protected void Restart(Formation party)
    {
        Renew();
        Begin(party, ThreeEnemies);
        Battle.isDamageCalcRandom = false;
        foreach (var member in Party.partyCharas)
        {
            member.abilityDatalist.Clear();
            member.abilityEffectManagerObj.SetContinueReset();
        }
        foreach (var enemy in Enemies)
            enemy.SetTurnNum(Never);
    }

    /// <summary>Holds a block in the air, with its top at so many meters.</summary>
    protected void Lay(OrvelObject block, float meters, float x = 2)
    {
        Lay(block, new Vector2(x, 0));
        block.Object.WorldPosition += new Vector2(0, Battle.LineManagerObj.GetZeroMeterHeight() + meters * LineManager.OneMeter - OrvelBattleBlockController.GetBlockMaxYPos(block).Y);
    }

    protected static void Lay(OrvelObject block, Vector2 place)
    {
        block.SetRock();
        block.Object.WorldPosition = place;
    }

    /// <summary>Raises the tower, or lowers it.</summary>
    protected void RaiseTo(int meters)
    {
        if (Blocks.SpawnorvelObjects.Count == 1)
            Drop();
        Lay(First, meters + 0.5f);
        Battle.UpdateStableOrvelMax();
    }

    /// <summary>So many of the enemies are of an attribute or a race, and no others.</summary>
    protected void Meet(int count, string kind)
    {
        var race = MasterDataStore.Instance.Table<_SD_CharaRaceMaster>().Where(x => x.name == kind).Select(static x => x.ID).FirstOrDefault();
        foreach (var (place, enemy) in Enemies.Index())
            (enemy.GetEnemyData.attribute, enemy.GetEnemyData.race) = place < count ? (Attributes.IndexOf(kind) + 1, race) : (0, 0);
    }

    /// <summary>The statuses of all skills of enemies that weaken somebody.</summary>
    protected IEnumerable<int> Weaknesses() => All<_SD_EnemyGimmick_SkillEffectMaster>()
        .Select(x => Battle.EnemyGimmickLogicManager.GetLogic(x.effect_type)).Where(static x => x.CheckDebuffAttack).Select(static x => x.StatusType).Distinct();

    /// <summary>Whatever texts call a character: by attribute, race, role or weapon.</summary>
    protected static string[] KindsOf(_SD_CharaMaster chara) =>
    [
        Attributes[chara.attribute - 1].ToString(), Weapons[chara.equip_category![0] - 1], MasterDataStore.Instance.Table<_SD_CharaRaceMaster>().Find(chara.race)!.name,
        .. MasterDataStore.Instance.GetCharaRoles(chara).Select(static x => x.name),
    ];
}
