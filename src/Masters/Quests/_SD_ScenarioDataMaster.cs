namespace Orvel.Masters;

/// <summary>A story scene, named by its type and id together.</summary>
public class _SD_ScenarioDataMaster
{
    public int ID;
    public int scenario_type;
    public int scenario_id;
    public string chapter_name;
    public string episode_name;
    public string sub_title;
    public int forbidden_flag;
}
