using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The party: up to six members who share their hit points.</summary>
public sealed partial class PartyMembersManager : Component
{
    /// <summary>One place in the footer for each member of the formation.</summary>
    private readonly List<SceneObject> _partyCharasBase = [];
    private readonly PartyMemberCharaManager _memberPrefab = null!;
    private readonly Dictionary<int, int> _badstatus_ResistCount = [];

    public OrvelBattleMain battlemainobj { get; set; } = null!;

    /// <summary>In the order of the formation; an empty place has no member.</summary>
    public List<PartyMemberCharaManager> partyCharas { get; } = [];

    /// <summary>Makes the figures that stand in the footer.</summary>
    public Task SceneSetAssetsLoad()
    {
        var loads = new List<Task>();
        for (var place = 0; place < _partyCharasBase.Count; place++)
            if (battlemainobj.FindMember(place) is { } data)
            {
                var member = _memberPrefab.Copy(_partyCharasBase[place]);
                partyCharas.Add(member);
                loads.Add(member.Init(this, place, data));
            }
        FillHP();
        return Task.WhenAll(loads);
    }

    /// <summary>By the place in the formation.</summary>
    public PartyMemberCharaManager? GetMember(int manageNum) => partyCharas.Find(x => x.manageNum == manageNum);

    public int CheckCount_Race(int race) => partyCharas.Count(x => x.GetCharaSDData.race == race);

    public int CheckCount_Attribute(int attribute) => partyCharas.Count(x => x.GetCharaSDData.attribute == attribute);

    public int CheckCount_Role(int roleId) => roleId <= 0 ? 0 : partyCharas.Count(x => MasterDataStore.Instance.HasCharaRole(x.GetCharaSDData, roleId));

    /// <summary>By the weapon that is carried; −1 counts everybody.</summary>
    public int CheckCount_Weapon(int weapon) => partyCharas.Count(x => weapon == -1 || x.GetCharaData.weaponType == weapon);

    /// <summary>By the kind of weapon that the character can carry.</summary>
    public int CheckCount_EquipWeaponType(int weapon) => partyCharas.Count(x => weapon == -1 || x.GetCharaSDData.equip_category[0] == weapon);

    /// <summary>How often members of a race have used their skills.</summary>
    public int CheckCount_SkillUse_Race(int race) => partyCharas.Where(x => x.GetCharaSDData.race == race).Sum(static x => x.skillUseCount);

    public bool CheckSkillUseTurn(int turn) => partyCharas.Exists(x => x.skillUseTurn == turn);

    /// <summary>Numbers of the members whom an effect can strike.</summary>
    public List<int> GetCharaSkillEffectTargetByType(int race, int attribute, int role) =>
        [.. partyCharas.Where(x => x.Matches(race, attribute, role)).Select(static x => x.manageNum)];

    /// <summary>One of them, drawn alike for everybody. When there is none it is the user, or anybody if he belongs to another party.</summary>
    /// <param name="skilluser">None of another party.</param>
    public int SkillEffect_TargetTypeCharaChoice(PartyMemberCharaManager? skilluser, Masters._SD_CharaSkillEffectMaster effect)
    {
        var fitting = GetCharaSkillEffectTargetByType(effect.skilleffect_target_race, effect.skilleffect_target_attribute, effect.skilleffect_target_role);
        if (fitting.Count == 0)
            fitting = skilluser != null ? [skilluser.manageNum] : partyCharas.ConvertAll(static x => x.manageNum);
        return fitting[battlemainobj.RandamRangeForMultiInt(0, fitting.Count, (skilluser?.manageNum ?? -1) + TargetSeed)];
    }

    /// <summary>No ailment keeps strength from the party.</summary>
    public bool CheckActivatePartyBuff() => !partyCharas.Exists(static x => x.badStatusEffectManagerObj.CheckStop_Buff());

    public int CheckAccelerate_Enemy_Turn() => partyCharas.Select(static x => x.badStatusEffectManagerObj.CheckAccelerate_Enemy_Turn()).DefaultIfEmpty().Max();

    public float CheckEnemyAttackDamageUpRate() => partyCharas.Select(static x => x.badStatusEffectManagerObj.CheckEnemyAttackDamageUpRate()).FirstOrDefault(static x => x != 1, 1);

    /// <summary>How often the party can still ward off an ailment.</summary>
    public int CheckBadStatusResistCount(int type) => _badstatus_ResistCount.GetValueOrDefault(type);

    public void BadStatusResistCountSub(int type) => _badstatus_ResistCount[type] = Math.Max(0, CheckBadStatusResistCount(type) - 1);

    public void SetContinueReset()
    {
        foreach (var member in partyCharas)
            member.SetContinueReset();
        ReloadMaxHP(false);
        SetHPDirect(GetMaxHP());
        SetUpBadStatusResistCount();
    }

    public List<OrvelObjectLogManager.PartyLogData> GetStatusForLog() => partyCharas.ConvertAll(static x => x.GetStatusForLog());

    public void RefreshStatusByLog(IReadOnlyDictionary<int, OrvelObjectLogManager.PartyLogData> loglist)
    {
        foreach (var logged in loglist.Values)
            GetMember(logged.manageNum)?.RefreshStatusByLog(logged);
    }

    private const int TargetSeed = OrvelBattleBlockController.INGAME_RANDOMSEED_TYPE_BASE_SKILLTARGETRAND;

    private void SetUpBadStatusResistCount()
    {
        _badstatus_ResistCount.Clear();
        foreach (var type in partyCharas.SelectMany(static x => x.GetCharaData.registlist))
            _badstatus_ResistCount[type] = CheckBadStatusResistCount(type) + 1;
    }
}
