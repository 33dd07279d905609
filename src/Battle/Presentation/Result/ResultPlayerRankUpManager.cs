/*
 * Shows the rank before and after the battle while the stamina runs from its old to its new value.
 * SetResult must come before DrawFirst, because the voice and the moving number read the refill,
 * rank and leader it stores. A result without a refill leaves all of these as they were.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Celebrates a new rank, which fills the stamina up. A tap leads to its end, the next one closes it.</summary>
public sealed class ResultPlayerRankUpManager : ResultDirecting
{
    /// <summary>Each such rank is worth greater words.</summary>
    private const int HigherRank = 10;

    private readonly Label _rankBefore = null!, _rankAfter = null!, _stamina = null!, _staminaMost = null!;
    private readonly Image _staminaBar = null!;

    private GameResultManager.CResultData.StaminaRefill _refill;
    private int _leader, _rank;

    protected override float Duration => 100 / 60f;

    protected override bool IsHeard => true;

    public void SetResult(GameResultManager.CResultData data)
    {
        if (data.Refill is not { } refill)
            return;
        _refill = refill;
        var masters = MasterDataStore.Instance;
        _rankBefore.Text = masters.GetPlayerLevelFromExp(data.PlayerExp).ToString();
        _rank = masters.GetPlayerLevelFromExp(data.PlayerExp + data.PlayerExpGet);
        _rankAfter.Text = _rank.ToString();
        // Zero stands for an empty party, and Begin then plays no voice.
        _leader = data.Characters.Count > 0 ? data.Characters[0].GraphicId : 0;
        _staminaMost.Text = refill.Most.ToString();
    }

    public override void DrawFirst()
    {
        Object.IsOn = true;
        base.DrawFirst();
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_PLAYERRANKUP);
    }

    public void TapCall()
    {
        if (IsDirecting)
            SkipDirection();
        else
            Object.IsOn = false;
    }

    protected override void Begin()
    {
        base.Begin();
        // Rank 20 divides evenly by 10 and gets the higher line, rank 21 the usual one.
        if (_leader != 0)
            CharacterVoiceManager.Say(_leader, _rank % HigherRank == 0 ? DefineAudio.VOICE_ID_RANKUP_HIGHER : DefineAudio.VOICE_ID_RANKUP).Forget(this);
    }

    protected override void Show(float share)
    {
        // The cast cuts the fraction off: from 20 to 25, a share of 0.5 shows 22.
        var now = (int)float.Lerp(_refill.Before, _refill.After, share);
        _stamina.Text = now.ToString();
        if (now > _refill.Most)
            _stamina.Color = DefineFontColor.ORVEL_OVERFLOW_STAMINA.Color;
        // A maximum of zero shows a full bar instead of dividing by zero.
        _staminaBar.FillAmount = _refill.Most > 0 ? (float)now / _refill.Most : 1;
    }
}
