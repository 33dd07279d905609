namespace Orvel.OutGame;

/// <summary>Names the mission that the player may do next.</summary>
public sealed class MissionNotice_Next : MissionNotice_Base
{
    public void SetData(string mission) => Play(mission);
}
