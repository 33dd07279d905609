/*
 * Sets the parameter named first to the value of the one named second, provided that the target
 * has one of four known types.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Copies the value of a parameter into another one.</summary>
internal sealed class AdvSetParamFromParam(StoryRow row) : StoryCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        var (to, from) = (Row.Arg(1), Row.Arg(2));
        switch (engine.Parameters.TypeOf(to))
        {
            case "Int" or "Float" or "Bool" or "String":
                engine.Parameters.Set(to, engine.Parameters.Value(from));
                break;
            // No type at all means that the target is not in the sheet, as opposed to one whose
            // type cannot be set here.
            case null:
                Log.Error($"Paramシートに設定されていないParamです。:{to}");
                break;
            default:
                Log.Error($"無効なParamです。:{to}");
                break;
        }
        return null;
    }
}
