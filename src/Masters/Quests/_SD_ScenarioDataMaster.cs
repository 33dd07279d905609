namespace Orvel.Masters;

/// <summary>A story scene, named by its type and id together.</summary>
public class _SD_ScenarioDataMaster
{
    public int ID;
    /// <summary>1 a story, 2 a talk; 3 and 4 the same in the tutorial.</summary>
    public int scenario_type;
    public int scenario_id;
    /// <summary>The file of the chapter.</summary>
    public string chapter_name;
    /// <summary>The label at which the scene begins.</summary>
    public string episode_name;
    public string sub_title;
    /// <summary>1 keeps it out of the replay list.</summary>
    public int forbidden_flag;
}
