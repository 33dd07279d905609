using Orvel.Engine;

namespace Orvel.Game;

public partial class ExtendsButton
{
    /// <summary>What is there only while the button is usable, and what only while it is not.</summary>
    [Serializable]
    public sealed class InteractableObjectSet
    {
        public SceneObject[] objectsInteractable = [];
        public SceneObject[] objectsNotInteractable = [];

        public void Show(bool isInteractable)
        {
            foreach (var x in objectsInteractable)
                x.IsOn = isInteractable;
            foreach (var x in objectsNotInteractable)
                x.IsOn = !isInteractable;
        }
    }
}
