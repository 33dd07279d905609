/*
 * Looks up a figure's position and scale in one of three tables. SetSkeletonID must first choose
 * the table and the number; the getters then search anew at each call, and answer a zero offset
 * and a scale of one where no entry is found.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Where and how large a figure stands, by its number: figures are drawn for battles, not for talks.</summary>
public sealed partial class AdvTalkCharacterOffset : Component
{
    private CommonOffsetData[] commonOffsetDatas = [];
    private CommonOffsetData[] commonEnemyOffsetDatas = [];
    private CommonOffsetData[] commonBossOffsetDatas = [];
    private Vector2 charaScalePerFrame;

    private int skeletonID;
    private SkeletonType offsetType;

    public enum SkeletonType
    {
        Chara = 0,
        Enemy = 1,
        Boss = 2,
    }

    public void SetSkeletonID(SkeletonType type, int id) => (offsetType, skeletonID) = (type, id);

    public int GetSkeletonID() => skeletonID;

    public Vector2 GetOffsetPosition() => GetCommonOffsetData()?.Position ?? Vector2.Zero;

    public Vector2 GetCommonOffsetCharaScale() => OrOne(GetCommonOffsetData()?.CharaScale ?? Vector2.Zero);

    public Vector2 GetCharaScalePerFrame() => OrOne(charaScalePerFrame);

    /// <summary>
    /// Only the table of the current type is searched, so the same Id may stand in several; within
    /// one table the first match counts.
    /// </summary>
    public CommonOffsetData? GetCommonOffsetData() => Array.Find(offsetType switch
    {
        SkeletonType.Chara => commonOffsetDatas,
        SkeletonType.Enemy => commonEnemyOffsetDatas,
        SkeletonType.Boss => commonBossOffsetDatas,
        _ => [],
    }, x => x.Id == skeletonID);

    /// <summary>
    /// Only zero on both axes counts as unset: (0, 0) becomes (1, 1), while (0, 2) stays.
    /// </summary>
    private static Vector2 OrOne(Vector2 scale) => scale == Vector2.Zero ? Vector2.One : scale;
}
