/*
 * Builds the paths of character, enemy and boss skeleton data, all through Skeleton, which fixes
 * the layout of folders and files.
 */
namespace Orvel.Game;

public static partial class DefinePaths
{
    public static string INGAME_MINICHARA_SKELETONPATH(int id) => Skeleton("mini_Chara", "mini_Chara", id);

    /// <summary>
    /// Both cut-ins use the big character's skeleton.
    /// </summary>
    public static string INGAME_SPCUTINCHARA_SKELETONPATH(int id) => BIGCHARA_SKELETONDATA_PATH(id);

    public static string INGAME_SKILLCUTINCHARA_SKELETONPATH(int id) => BIGCHARA_SKELETONDATA_PATH(id);

    public static string BIGCHARA_SKELETONDATA_PATH(int id) => Skeleton("big_Chara", "big_Chara", id);

    public static string INGAME_ENEMY_SKELETONPATH(int id) => Skeleton("Enemy", "mini_zako", id);

    public static string INGAME_BOSS_SKELETONPATH(int id) => Skeleton("Enemy", "mini_boss", id);

    /// <summary>
    /// The gender is first turned into a skeleton id, then handled like any character's.
    /// </summary>
    public static string BIGCHARA_PLAYER_SKELETONDATA_PATH(DefineEtc.PLAYER_GENDER gender) =>
        BIGCHARA_SKELETONDATA_PATH(DefineEtc.GET_PLAYER_SKELSKELETONDATA_ID(gender));

    public static string BIGCHARA_PLAYER_SKELETONDATA_PATH(int gender) =>
        BIGCHARA_PLAYER_SKELETONDATA_PATH((DefineEtc.PLAYER_GENDER)gender);

    /// <summary>
    /// Folder and file repeat the same name: "Enemy", "mini_boss" and 12 end in
    /// "Enemy/mini_boss_000000012/mini_boss_000000012_SkeletonData.asset".
    /// </summary>
    private static string Skeleton(string folder, string kind, int id) =>
        $"{Bundle}Skeleton/{folder}/{kind}_{id:D9}/{kind}_{id:D9}_SkeletonData.asset";
}
