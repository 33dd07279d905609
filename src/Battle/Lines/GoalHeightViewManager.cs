/*
 * Shows the height label beside the line and plays the effects for the goal and attack lines.
 * LineManager places it, sets its text and chooses the view. Play switches an effect's object on,
 * and OnFrame switches it off once its clip has ended. While a clip runs, islineAnimationPlaying
 * keeps LineManager from showing the next line.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The label at the line, and what it does when the line is reached.</summary>
public sealed class GoalHeightViewManager : Component, IForShow
{
    private const string ANIME_NAME_LINEREACHEFFECT = "Line_Reach_Effect";
    private const string ANIME_NAME_LINEREACHEFFECTRESET = "Line_Reach_Effect_Reset";

    public SceneObject HeightTextView { get; set; } = null!;
    public Label HeightText { get; set; } = null!;
    public Label HeightText_ToggleAttack { get; set; } = null!;
    public List<SceneObject> HeightTextView_ToggleGoal { get; } = [];
    public List<SceneObject> HeightTextView_ToggleAttack { get; } = [];
    public ClipPlayer? Line_ReachEffectAnim_Attack { get; set; }
    public ClipPlayer? Line_ReachEffectAnim_Goal { get; set; }

    public void SetMainView(bool on) => HeightTextView.IsOn = on;

    /// <summary>
    /// The two groups are switched against each other, so one is on while the other is off.
    /// </summary>
    public void ChangeGoalorAttackView(bool isGoal)
    {
        foreach (var x in HeightTextView_ToggleGoal)
            x.IsOn = isGoal;
        foreach (var x in HeightTextView_ToggleAttack)
            x.IsOn = !isGoal;
    }

    /// <summary>
    /// Both labels get the text, so changing the view needs no new one; "12" becomes "12m".
    /// </summary>
    public void SetText(string text) => HeightText.Text = HeightText_ToggleAttack.Text = text + "m";

    /// <summary>Stays at its side, and at the height of a point of the screen.</summary>
    public void StandAt(Vector2 screen) =>
        Object.WorldPosition = Object.WorldPosition with { Y = this.Above<Canvas>()!.FromScreen(screen).Y };

    public void PlayReachEffectAnimGoal() => Play(Line_ReachEffectAnim_Goal, ANIME_NAME_LINEREACHEFFECT);

    public void PlayReachEffectResetAnimGoal() => Play(Line_ReachEffectAnim_Goal, ANIME_NAME_LINEREACHEFFECTRESET);

    public void PlayReachEffectAnimAttack() => Play(Line_ReachEffectAnim_Attack, ANIME_NAME_LINEREACHEFFECT);

    public void PlayReachEffectResetAnimAttack() => Play(Line_ReachEffectAnim_Attack, ANIME_NAME_LINEREACHEFFECTRESET);

    /// <summary>
    /// A missing effect counts as not playing, so it cannot hold up the line.
    /// </summary>
    public bool islineAnimationPlaying() => Line_ReachEffectAnim_Attack?.IsPlaying == true || Line_ReachEffectAnim_Goal?.IsPlaying == true;

    /// <summary>
    /// Passes over missing effects through the pattern.
    /// </summary>
    protected override void OnFrame()
    {
        foreach (var effect in (ReadOnlySpan<ClipPlayer?>)[Line_ReachEffectAnim_Attack, Line_ReachEffectAnim_Goal])
            if (effect is { IsPlaying: false })
                effect.Object.IsOn = false;
    }

    private static void Play(ClipPlayer? effect, string clip)
    {
        // Switched on before playing, because OnFrame has turned the object off after the last
        // clip. Without an effect both steps do nothing.
        effect?.Object.IsOn = true;
        effect?.Play(clip);
    }
}
