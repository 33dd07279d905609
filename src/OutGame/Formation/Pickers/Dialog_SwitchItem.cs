using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;
using ItemIconData = Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>Asks whether others in the party give up what they wear.</summary>
[Screen(DefineOutGameUI.DIALOG_SWITCH_ITEM)]
public sealed class Dialog_SwitchItem : Dialogbase
{
    private const float RowHeight = 300;

    private SceneObject BackGraund = null!;
    private EquipCategoryModel<SwichEquipItemContents> swichEquipItems;

    public bool IsAgreed { get; private set; }

    /// <param name="pieces">What is to change hands; none in a category that stays as it is.</param>
    public void SetData(CharacterCardData receiver, EquipCategoryModel<ItemIconData?> pieces, IReadOnlyDictionary<long, CharacterCardData> wearers)
    {
        swichEquipItems.Foreach((row, category) =>
        {
            row.Object.IsOn = pieces[category] != null;
            if (pieces[category] is { } piece)
                row.SetData(category, piece, wearers[piece.userItemID], receiver);
            else
                BackGraund.Rectangle!.Size -= new Vector2(0, RowHeight);
        });
    }

    public override void BackKey() => Hide();

    public void OnDecide()
    {
        IsAgreed = true;
        Hide();
    }
}
