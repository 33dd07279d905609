namespace Orvel.Game;

/// <summary>What the scenes of a battle are given by the screens that open them.</summary>
public static partial class SettingParameter
{
    /// <summary>The row of the ranked matches that gives a versus battle its stage.</summary>
    public const int DummyRankMatchID = 1;

    public enum MatchType
    {
        Rank = 0,
        Friend = 1,
    }

    /// <summary>A character of a friend match, with the values it fights with.</summary>
    public sealed record CharacterData(int masterID, int hp, int atk, int ta, int activeSkillDataID, int[] ability_id_list, int[] regist_id_list);

    public sealed record FormationData(List<CharacterData> characterDatas);
}
