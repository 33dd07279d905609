using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The land behind the battle, in layers that move apart when the camera rises.</summary>
public sealed class BG2DsManager : Component
{
    private OrvelBattleMain? _battle;
    private List<BGImageScroll> _layers = [];
    private SceneObject? _effects;

    /// <summary>The land is there, or it cannot be shown.</summary>
    public bool loadedData { get; private set; }

    /// <summary>The light on the party; its cards are bright, so half of it is enough.</summary>
    public Color CharaAmbientColor { get; private set; } = Color.White;

    /// <summary>How near the land is; it shrinks to 1 while a battle begins.</summary>
    public float Nearness
    {
        set => Object.Scale = new Vector2(value);
    }

    public void Init(OrvelBattleMain battleMain)
    {
        _battle = battleMain;
        Load(DefinePaths.INGAME_BGSET_PATH(battleMain.Use_Bg_id)).Forget(this);
    }

    /// <summary>Takes the land out of focus and lets haze fall over it, so that the blocks stand out: from 0 to 1.</summary>
    public void SetBlurFade(float share)
    {
        foreach (var layer in _layers)
            layer.SetBlur(share);
    }

    /// <summary>Wind of an enemy's making takes the place of the land's own.</summary>
    public void BGEffectHidden(bool isHidden) => _effects?.IsOn = !isHidden;

    protected override void OnLateFrame()
    {
        if (_battle == null)
            return;
        var height = _battle.mainCamera.Object.WorldPosition.Y - _battle.gameStartMainCameraPositionBase.Y;
        foreach (var layer in _layers)
            layer.Follow(MathF.Max(0, height));
    }

    private async Task Load(string path)
    {
        try
        {
            var land = await GameUIAssetsLoadHelper.LoadPrefabAndInstantiateAsync(path, Object);
            _layers = land.AllBelow<BGImageScroll>();
            _effects = land.Child("effects");
            CharaAmbientColor = Color.Blend(Color.White, land.Get<BG2DsSetData>()!.CharaAmbientColor, 0.5f);
        }
        catch (ResourceException error) { Log.Error(error.Message); }
        finally { loadedData = true; }
    }
}
