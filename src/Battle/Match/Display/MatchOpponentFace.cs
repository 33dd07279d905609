using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A member of the other party: how far its skill has charged, and what helps and harms it.</summary>
public sealed class MatchOpponentFace : Component
{
    private const float Pace = 0.15f;

    private readonly Image _face = null!, _charge = null!, _lost = null!;
    private readonly SceneObject _ready = null!;
    private readonly BuffIconViewManager _conditions = null!;
    private float _told;

    public Sprite? Sprite => _face.Sprite;

    public void SetUp(int graphic) => _face.Sprite = Resources.Sprites.Find(DefineTexture.SKILL_BOARD_FACE_ICON_SPRITE_NAME(graphic));

    public void Show(SharedMember member)
    {
        List<bool> conditions = [.. Enumerable.Range(0, BuffIconViewManager.BUFFICON_NUM_MAX).Select(x => (member.Conditions & (1 << x)) != 0)];
        _told = Math.Clamp(member.Charge / 100f, 0, 1);
        _ready.IsOn = _told == 1 && !conditions[BuffIconViewManager.BUFFICON_NUM_BADSTATUS_Sealed];
        _conditions.Show(conditions);
    }

    /// <summary>The bar grows softly; what it loses stays white for a moment.</summary>
    protected override void OnFrame()
    {
        _lost.FillAmount += (_told - _lost.FillAmount) * Pace;
        _charge.FillAmount = MathF.Min(_told, _lost.FillAmount);
    }
}
