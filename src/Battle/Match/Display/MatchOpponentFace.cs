using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A member of the other party: how far its skill has charged, and what helps and harms it.</summary>
public sealed class MatchOpponentFace : Component
{
    private readonly Image _face = null!;
    private readonly MatchGauge _charge = null!;
    private readonly SceneObject _ready = null!;
    private readonly BuffIconViewManager _conditions = null!;

    public Sprite? Sprite => _face.Sprite;

    public void SetUp(int graphic) => _face.Sprite = Resources.Sprites.Find(DefineTexture.SKILL_BOARD_FACE_ICON_SPRITE_NAME(graphic));

    public void Show(SharedMember member)
    {
        _charge.Share = Math.Clamp(member.Charge / 100f, 0, 1);
        _ready.IsOn = _charge.Share == 1 && !member.Has(BuffIconViewManager.BUFFICON_NUM_BADSTATUS_Sealed);
        _conditions.Show([.. Enumerable.Range(0, BuffIconViewManager.BUFFICON_NUM_MAX).Select(x => member.Has(x))]);
    }
}
