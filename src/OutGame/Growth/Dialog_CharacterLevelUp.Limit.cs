/*
 * Finds the next step of the level limit, shows its costs and asks the server to release it.
 * ShowLimit sets _nextStep and _costs together, and CanRelease judges from both whether the apply
 * button and the badge are on. It must run again after each release, because the step depends on
 * limitBreakCount.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>The second page: a crystal lifts the highest level a step further.</summary>
public sealed partial class Dialog_CharacterLevelUp
{
    private SceneObject m_canStepUpBadge = null!;
    private Label m_currentLevelMax = null!;
    private Label m_featureLevelMax = null!;
    private SceneObject m_levelArrow = null!;
    private MaterialRequirements m_materialView = null!;
    private SceneObject m_stepOver = null!;
    private Label m_textWarning = null!;
    private ClipPlayer m_levelStepUpAnimation = null!;

    private _SD_CharaLimitLevelMaster? _nextStep;
    private BuildUpMaterial[] _costs = [];

    /// <summary>
    /// Without a next step this is false; a step without costs can be released at once. IsOwned
    /// reads the player's items each time, so the answer follows the store.
    /// </summary>
    private bool CanRelease => _nextStep != null && Array.TrueForAll(_costs, static x => x.IsOwned);

    private void ShowLimit()
    {
        _nextStep = FindNextStep();
        _costs = _nextStep == null ? [] : [.. MasterDataStore.Instance.GetCharaLimitLevelOpenItems(_nextStep.id).ToArray().Select(static x => new BuildUpMaterial(x.cost_item_master_id, x.required_count))];
        // At the last step the arrow and materials give way to m_stepOver, and the next limit
        // becomes an empty text.
        var hasStep = _nextStep != null;
        (m_levelArrow.IsOn, m_materialView.Object.IsOn, m_stepOver.IsOn) = (hasStep, hasStep, !hasStep);
        (m_currentLevelMax.Text, m_featureLevelMax.Text) = ($"{m_characterData.MaxLevel}", $"{_nextStep?.limit_level}");
        m_materialView.SetData(_costs);
        m_canStepUpBadge.IsOn = CanRelease;
        m_textWarning.Text = !hasStep ? "" : CanRelease ? "上記のアイテムを消費してレベル上限を開放します。" : "素材が不足しています。";
    }

    private _SD_CharaLimitLevelMaster? FindNextStep()
    {
        foreach (var step in MasterDataStore.Instance.GetCharaLimitLevelMasters(m_characterData.MasterData.chara_limit_level_group_id))
        {
            // A character with 2 releases looks for limit_step 3; if its group has none, the limit
            // is already the highest.
            if (step.limit_step == m_characterData.limitBreakCount + 1)
                return step;
        }
        return null;
    }

    private async Task<bool> RequestRelease() =>
        !(await Endpoints.OpenLimitLevelCharacterApi.SendAsync(new OpenLimitLevelCharacterRequest(m_characterData.userID), null, ApiRequestHandling.ASKED)).IsError;

    private async Task PlayRelease()
    {
        Play(m_levelStepUpAnimation);
        // Waits for the clip or a tap, then switches the effect off so that it does not stay over
        // the dialog.
        await new TapSkip(EndToken).While(() => m_levelStepUpAnimation.IsPlaying);
        m_levelStepUpAnimation.Object.IsOn = false;
    }
}
