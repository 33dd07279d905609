/*
 * Lists a character's voice lines and plays the one tapped. SetData must come first, since Choose
 * and Hide both use the voice manager it stores.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What a character says. A tap plays a line, another one stops it.</summary>
[Screen(DefineOutGameUI.DIALOG_CHARA_VOICE)]
public sealed class Dialog_CharVoice : Dialog_OneButton
{
    private CharaVoiceList m_scrollView = null!;
    private CharacterVoiceManager m_voiceManager = null!;

    /// <param name="voiceManager">With its lines loaded.</param>
    public void SetData(CharacterVoiceManager voiceManager)
    {
        m_voiceManager = voiceManager;
        // The index is the line's place in CurrentContainVoiceList, and Choose passes it back to
        // the manager to play that line. A null list shows no rows.
        m_scrollView.SetData((voiceManager.CurrentContainVoiceList ?? []).Select((line, index) => new CharaVoiceLine(index, line, voiceManager)), Choose).Forget(this);
    }

    public override void Hide()
    {
        // Without this a line could go on sounding after the dialog has gone.
        m_voiceManager.StopVoice();
        base.Hide();
    }

    private void Choose(CharaVoiceLine chosen)
    {
        if (!chosen.Line.CanVoicePlay)
            return;
        if (chosen.IsPlaying)
            m_voiceManager.StopVoice();
        else
            m_voiceManager.PlayVoiceByIndex(chosen.Index, m_scrollView.Refresh);
        m_scrollView.Refresh();
    }
}
