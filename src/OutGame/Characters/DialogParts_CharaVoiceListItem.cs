/*
 * Shows one voice line as a row: title, condition and playing state. The record asks the player
 * anew whenever IsPlaying is read, so a row changes its marks only when it is shown again.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A line that a character says, or will say one day.</summary>
public sealed class DialogParts_CharaVoiceListItem : Row<CharaVoiceLine>
{
    private Label m_voiceTitleName = null!;
    private Label m_voicePossibleTName = null!;
    private SceneObject m_voicePlayingActive = null!;
    private SceneObject m_voiceNotPlayingActive = null!;
    private SceneObject m_voiceCanNotPlayingActive = null!;

    protected override void Show(CharaVoiceLine record)
    {
        // Read once, so that the two playing marks cannot contradict each other.
        var (line, isPlaying) = (record.Line, record.IsPlaying);
        (m_voiceTitleName.Text, m_voicePossibleTName.Text) = (line.TitleName, line.PossibleTitle);
        m_voicePossibleTName.Object.IsOn = m_voiceCanNotPlayingActive.IsOn = !line.CanVoicePlay;
        (m_voicePlayingActive.IsOn, m_voiceNotPlayingActive.IsOn) = (isPlaying, !isPlaying);
    }
}
