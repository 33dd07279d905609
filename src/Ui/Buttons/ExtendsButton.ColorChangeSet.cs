/*
 * Gives a button's caption its colour and height for the usable and the disabled state. The button
 * calls RememberPosition when it is created and Show when its usability is set; Show places the
 * text from the remembered position, never from the current one, so repeated calls do not sink it
 * further.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game;

public partial class ExtendsButton
{
    /// <summary>A caption that changes its colour and sinks a little while the button is disabled.</summary>
    [Serializable]
    public sealed class ColorChangeSet
    {
        private const float DOWN_PX = 2;

        public ExtendsText? text;
        public bool isNotPositionDown;
        public DefineFontColor.FontColor interactableColorType;
        public DefineFontColor.FontColor notInteractableColorType;

        private Vector2 interactablePosition;

        /// <summary>
        /// Stores the raised position even if the button starts disabled: a text found at Y 8 is
        /// then taken as sunk and remembered as 10.
        /// </summary>
        public void RememberPosition(bool isInteractable)
        {
            if (HasText())
                interactablePosition = text!.Object.Position + new Vector2(0, isInteractable ? 0 : DOWN_PX);
        }

        public void Show(bool isInteractable)
        {
            if (!HasText())
                return;
            text!.Color = DefineFontColor.GetFontColor(isInteractable ? interactableColorType : notInteractableColorType).Color;
            if (!isNotPositionDown)
                text.Object.Position = interactablePosition - new Vector2(0, isInteractable ? 0 : DOWN_PX);
        }

        private bool HasText()
        {
            if (text == null)
                Log.Error("色を変える対象(text)が設定されていません");
            return text != null;
        }
    }
}
