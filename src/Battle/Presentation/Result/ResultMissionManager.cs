namespace Orvel.InGame;

/// <summary>Stamps the missions that the battle has met. A tap during the rest leaves the stamps to come.</summary>
public sealed class ResultMissionManager : ResultDirecting
{
    private readonly List<ResultMissionObject> _missions = [];

    protected override float Duration => 0.4f;

    public void SetResult_byBattleMain(OrvelBattleMain battle)
    {
        foreach (var (place, mission) in _missions.Index())
            mission.SetData(battle, place);
    }

    public override void DrawFirst()
    {
        base.DrawFirst();
        _missions.ForEach(static x => x.DrawFirst());
    }

    public override void SkipDirection()
    {
        if (!IsResting)
            base.SkipDirection();
    }

    protected override void Begin() => _missions.ForEach(static x => x.StartDirection());

    protected override void Show(float share)
    {
    }
}
