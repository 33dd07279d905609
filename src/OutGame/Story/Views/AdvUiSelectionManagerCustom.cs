using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Lets the player choose an answer.</summary>
public sealed class AdvUiSelectionManagerCustom : Component
{
    private readonly List<(string Text, string Label)> _answers = [];
    private AdvUiSelectionCustom[] _rows = [];

    public bool IsAsking => Object.IsOn;

    public void Add(string text, string label) => _answers.Add((text, label));

    /// <summary>Ends when the player, who has tapped the story on until now, has chosen; it goes on from the label of the answer.</summary>
    public IEnumerator Ask(StoryEngine engine)
    {
        CueSoundManagerSystem.Instance.Play(CueSoundManagerSystem.SeGroup, "se_adv_choices");
        Object.IsOn = true;
        Input.LetSee();
        for (var i = 0; i < _rows.Length; i++)
            _rows[i].Show(i < _answers.Count ? engine.Parameters.Fill(_answers[i].Text) : "");
        while (!Array.Exists(_rows, static x => x.IsChosen))
        {
            if (Array.Find(_rows, static x => x.IsPushed) is { } pushed)
                foreach (var other in _rows)
                    other.IsOpen = other == pushed;
            yield return null;
        }
        var (text, label) = _answers[Array.FindIndex(_rows, static x => x.IsChosen)];
        _answers.Clear();
        Object.IsOn = false;
        engine.Backlog.Add(new StoryLogEntry("", engine.Parameters.Fill(text), IsChoice: true));
        engine.JumpTo(label);
    }
}
