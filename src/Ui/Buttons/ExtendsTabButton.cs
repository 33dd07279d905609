using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The button of a tab. The chosen one is disabled and stands out.</summary>
public partial class ExtendsTabButton : ExtendsButton
{
    private TabBackGround[] positionSet = [];

    public override bool IsInteractable
    {
        get => base.IsInteractable;
        set
        {
            foreach (var ground in positionSet)
                ground.Move(value);
            base.IsInteractable = value;
        }
    }

    public enum SelectPos
    {
        X = 0,
        Y = 1,
    }

    /// <summary>Parts that stand elsewhere while their tab is the chosen one.</summary>
    [Serializable]
    public sealed class TabBackGround
    {
        public SceneObject[] transform = [];
        public SelectPos selectPos;
        public float activePos;
        public float disablePos;

        public void Move(bool isInteractable)
        {
            var place = isInteractable ? activePos : disablePos;
            foreach (var rectangle in transform.Select(static x => x.Rectangle!))
                rectangle.AnchoredPosition = selectPos == SelectPos.X
                    ? rectangle.AnchoredPosition with { X = place }
                    : rectangle.AnchoredPosition with { Y = place };
        }
    }
}
