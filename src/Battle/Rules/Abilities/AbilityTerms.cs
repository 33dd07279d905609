using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>How long an ability lasts and what it needs; abilities of members and enemies agree in this.</summary>
public sealed record AbilityTerms(int ID, int Duration, int DurationParam, int[] Triggers, int[] TriggerParams)
{
    public static AbilityTerms Of(_SD_CharaAbilityMaster x) => new(x.ID, x.ability_duration, x.ability_duration_param, x.trigger ?? [], x.trigger_param ?? []);

    public static AbilityTerms Of(_SD_EnemyAbilityMaster x) => new(x.ID, x.ability_duration, x.ability_duration_param, x.trigger ?? [], x.trigger_param ?? []);
}
