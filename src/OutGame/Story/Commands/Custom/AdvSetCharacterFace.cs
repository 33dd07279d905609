/*
 * Shows a face in the window's frame for it, or lets that frame disappear if argument 1 is not
 * true. Prepare loads the graphic; Run finds its id again and starts Show, which changes the
 * skeleton if needed, sets the expression and only then lets the frame appear. An id of zero or
 * less means that there is nothing to load or show.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using SkeletonType = Orvel.OutGame.AdvTalkCharacterOffset.SkeletonType;

namespace Orvel.OutGame;

/// <summary>Shows who speaks from off the stage, or hides the frame for that.</summary>
internal sealed class AdvSetCharacterFace(StoryRow row) : StoryCommand(row)
{
    private const string Prefix = "[AdvSetCharacterFace]";

    private bool IsPlayer => Truth(2);

    public override Task Prepare(StoryEngine engine) =>
        Truth(1) && FindGraphic(engine) is > 0 and var id ? AdvCustomCommandUtils.Load(FindType(), id) : Task.CompletedTask;

    public override IEnumerator? Run(StoryEngine engine)
    {
        if (engine.Window.Face is not { } face)
            return null;
        if (!Truth(1))
            return face.Disappear();
        return FindGraphic(engine) is > 0 and var id ? Show(engine, face, id) : null;
    }

    private IEnumerator Show(StoryEngine engine, StoryFace face, int id)
    {
        // Only another id brings a new skeleton, which is then fitted by its type; with the same
        // id the row goes straight to the expression.
        if (face.Offset.GetSkeletonID() != id)
        {
            face.Figure.Object.Scale = Vector2.One;
            yield return AdvCustomCommandUtils.SetSkeletonAsset(face.Figure, face.Offset, FindType(), id);
            face.Fit(isPerson: FindType() == SkeletonType.Chara);
        }
        var expression = FindExpression(engine);
        if (!face.Figure.Show("face", expression))
            Log.Error($"{Prefix}表情が存在しませんでした。skeletonを確認してください。\n設定しようとした表情 => {expression}");
        yield return face.Appear();
    }

    private int FindGraphic(StoryEngine engine) =>
        IsPlayer ? AdvCustomCommandUtils.PlayerGraphic(engine) : AdvCustomCommandUtils.FindGraphic(engine, Row.Arg(3));

    private SkeletonType FindType()
    {
        var word = Row.Arg(4);
        // The player counts as Chara whatever argument 4 says. A word that cannot be parsed ends
        // up there too, after an error.
        if (IsPlayer || word == "")
            return SkeletonType.Chara;
        if (Enum.TryParse<SkeletonType>(word, out var type))
            return type;
        Log.Error($"{word}は無効です決められた文字を入力してください");
        return SkeletonType.Chara;
    }

    /// <summary>The parameter says "face=" and then the face.</summary>
    private string FindExpression(StoryEngine engine)
    {
        var value = engine.Parameters.Text(Row.Arg(5));
        // A value of face=smile gives smile. One without an equals sign does not match and gives
        // an empty expression, with an error if argument 5 was filled in.
        if (value.Split('=') is [_, var face, ..])
            return face;
        if (Row.Arg(5) != "")
            Log.Error(value == ""
                ? $"{Prefix}paramシートに存在しませんでした。paramシートを確認してください。\nparamシートから読み取ろうとした内容 => {Row.Arg(5)}"
                : $"{Prefix}paramシートの設定エラーです。paramシートを確認してください。\nparamシートに設定してある内容 => {value} | 例 : face=normal");
        return "";
    }
}
