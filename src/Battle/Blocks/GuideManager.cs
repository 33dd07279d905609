using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The band of light below the held block.</summary>
public sealed class GuideManager : Component
{
    private const float DefaultGuideLength = 3.5f, Percent = 100, FadeTime = 0.3f;

    public float GuideLength { get; private set; } = DefaultGuideLength;

    /// <summary>As high and wide as a world unit, hung up in the middle.</summary>
    public Image AreaSpriteRendererObject { get; set; } = null!;

    public void SetLength(float length) => GuideLength = length;

    public void SetVisibleOff() => AreaSpriteRendererObject.Object.IsOn = false;

    /// <summary>Covers the area, if there is any.</summary>
    public void SetPoint(float startx, float endx, float starty, float endy)
    {
        var area = AreaSpriteRendererObject.Object;
        var isShown = endx > startx && endy < starty;
        if (isShown && !area.IsOn)
            Tween.Number(area, 0, 1, FadeTime, x => AreaSpriteRendererObject.Alpha = x);
        area.IsOn = isShown;
        area.Position = new((startx + endx) / 2, (starty + endy) / 2);
        var size = AreaSpriteRendererObject.Bounds.Size;
        if (size is { X: > 0, Y: > 0 })
            area.Scale = new((endx - startx) / size.X, (starty - endy) / size.Y);
    }

    /// <summary>Abilities lengthen the guide.</summary>
    public float UpdateGuideLineLength(IReadOnlyList<PartyMemberCharaManager> partyCharaList)
    {
        var longest = Percent;
        foreach (var member in partyCharaList)
            longest = MathF.Max(longest, member.abilityEffectManagerObj.GetGuideLineExtendedParam());
        return GuideLength = longest / Percent * DefaultGuideLength;
    }

    protected override void OnFirstFrame() => SetVisibleOff();
}
