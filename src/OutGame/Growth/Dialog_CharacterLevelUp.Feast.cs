/*
 * Plays the feast after a level-up that the server has accepted. PlayLevelUp fills the gauge once
 * for each gained level, then shows the final level and runs the gauge to the remaining
 * experience, or celebrates the highest level instead. One TapSkip is shared by all waits, so a
 * single tap shortens everything that follows. Whatever was skipped, the closing lines set the
 * final values.
 */
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>The bar runs through every level that was gained. A tap shortens it.</summary>
public sealed partial class Dialog_CharacterLevelUp
{
    private const float SecondsOfLevels = 2.5f, LeastSecondsOfFirst = 0.35f, SecondsOfRest = 0.8f;

    private SceneObject m_characterLight = null!;
    private ClipPlayer m_levelUpEffectAnimation = null!;
    private ClipPlayer m_levelMaxEffectAnimation = null!;
    private ClipPlayer m_expGaugeAnimation = null!;

    private async Task PlayLevelUp(CharacterCardData before, CharacterCardData after)
    {
        var (skip, levels) = (new TapSkip(EndToken), after.level - before.level);
        _levelAdd.IsOn = levelMaxView.IsOn = false;
        foreach (var line in _status)
            line.Flash();
        levelCurrentText.Text = $"{before.level}";
        // The plain gauge is emptied so that only m_expGaugeEx is seen moving, starting from the
        // old experience.
        expGauge.SetValue(0);
        m_expGaugeEx.SetValue(before.NextLevelExpLerp);
        // If no level was gained the loop does not run, and the gauge goes straight from the old
        // value to the new one.
        for (var i = 0; i < levels && !skip.IsSkipped; i++)
        {
            // Five levels take 0.5 seconds each. Ten take 0.25 each, but the first is stretched to
            // 0.35.
            var seconds = SecondsOfLevels / levels;
            if (i == 0)
                await FillGaugeAloud(1, Math.Max(seconds, LeastSecondsOfFirst), skip);
            else
                await FillGauge(1, seconds, skip); // many levels in a row would only rattle
            levelCurrentText.Text = $"{before.level + i + 1}";
            // Left out when the highest level is reached, because the other effect is played for
            // that at the end.
            if (i == 0 && !after.IsLevelMax)
                Celebrate(m_levelUpEffectAnimation);
            Play(m_expGaugeAnimation);
            m_expGaugeEx.SetValue(0);
        }
        // A tap may have ended the loop at a level in between, so the final one is written here.
        levelCurrentText.Text = $"{after.level}";
        levelMaxView.IsOn = after.IsLevelMax;
        if (after.IsLevelMax)
            Celebrate(m_levelMaxEffectAnimation);
        else
            await FillGaugeAloud(after.NextLevelExpLerp, SecondsOfRest, skip);
        // At the highest level no last filling has run, so the gauge would otherwise stay at 0.
        m_expGaugeEx.SetValue(after.NextLevelExpLerp);
        await skip.While(() => m_levelUpEffectAnimation.IsPlaying || m_levelMaxEffectAnimation.IsPlaying);
        (m_levelUpEffectAnimation.Object.IsOn, m_levelMaxEffectAnimation.Object.IsOn, m_characterLight.IsOn) = (false, false, false);
    }

    private void Celebrate(ClipPlayer effect)
    {
        m_characterLight.IsOn = true;
        Play(effect);
    }

    private async Task FillGaugeAloud(float value, float seconds, TapSkip skip)
    {
        // The sound is held so that it can be stopped when the filling ends or is skipped.
        var sound = AudioManager.Instance.Play(DefineAudio.GetSEFileName(DefineAudio.SE_ID.Se_out_expup));
        await FillGauge(value, seconds, skip);
        sound.Stop();
    }

    private Task FillGauge(float value, float seconds, TapSkip skip)
    {
        m_expGaugeEx.SetValue(value, seconds);
        return skip.While(() => m_expGaugeEx.isPlaying);
    }

    private static void Play(ClipPlayer effect)
    {
        effect.Object.IsOn = true;
        effect.Play(effect.Clips[0].Name);
    }
}
