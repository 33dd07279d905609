/*
 * Lets the player choose bottles and previews their effect before anything is sent. Each choice,
 * by row or by button, ends in OnUseMaterialNumChanged, which works out the preview and redraws
 * levels, status, gauges and buttons. RequestLevelUp then sends the chosen numbers and tells only
 * whether the server accepted them.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>The first page: bottles full of experience.</summary>
public sealed partial class Dialog_CharacterLevelUp
{
    /// <summary>
    /// One object reused for every preview; AddEXP writes into it, and the real character stays the
    /// starting point.
    /// </summary>
    private readonly CharacterCardData m_featureData = new();

    private CharacterLevelUp_MaterialList m_scrollView = null!;
    private UIGauge m_expGaugeEx = null!;
    private Label m_levelAddText = null!;
    private SceneObject _levelAdd = null!;
    private Status_Base<GrowthRow> _status = new();
    private Button m_buttonAuto = null!;
    private Button m_buttonReset = null!;

    private ExpMaterials _materials = new(0, []);

    public void OnClickAuto() => Choose(_materials.SetAutoSelect);

    public void OnClickReset() => Choose(_materials.Reset);

    private void ShowMaterials()
    {
        // A new ExpMaterials starts with nothing chosen, so showing the character again also
        // clears the choice.
        _materials = ExpMaterials.OfPlayer(m_characterData.NeedLevelMaxExp);
        m_scrollView.SetData(_materials, OnUseMaterialNumChanged).Forget(this);
        OnUseMaterialNumChanged();
    }

    private void Choose(Action choice)
    {
        if (!this.IsApproval())
            return;
        choice();
        OnUseMaterialNumChanged();
    }

    /// <summary>Shows what the chosen bottles would make of the character.</summary>
    private void OnUseMaterialNumChanged()
    {
        // Counted from the real character with the whole sum each time, so taking bottles back
        // lowers the preview too.
        CharacterDataCalculator.AddEXP(m_featureData, m_characterData, _materials.SumUsedExp);
        var (now, next) = (m_characterData, m_featureData);
        ShowProgress(next);
        _status.Show(now.Status, next.Status);
        var levels = next.level - now.level;
        // ShowProgress has just written the plain number, so the colour is wrapped around it once
        // only.
        if (levels > 0)
            levelCurrentText.Text = DefineTexts.ToRichTextFormat_FontColor(levelCurrentText.Text, DefineFontColor.ORVEL_RED.Color);
        _levelAdd.IsOn = levels > 0;
        m_levelAddText.Text = $"+{levels}";
        m_expGaugeEx.SetMAX(1);
        m_expGaugeEx.SetValue(next.NextLevelExpLerp);
        // From level 10 to a preview of 12 the text reads +2 and the plain gauge is emptied, as
        // its old filling belongs to level 10.
        expGauge.SetValue(levels > 0 ? 0 : now.NextLevelExpLerp);
        m_scrollView.Refresh();
        m_buttonReset.IsInteractable = _materials.SumUsedExp > 0;
        m_buttonAuto.IsInteractable = _materials.Rows.Count > 0 && !now.IsLevelMax;
        ShowApplicable();
    }

    private async Task<bool> RequestLevelUp() => !(await Endpoints.PowerUpCharacterApi.SendAsync(
        new PowerUpCharacterRequest("level-up", m_characterData.userID, item_list: _materials.ToRequestItems()), null, ApiRequestHandling.ASKED)).IsError;
}
