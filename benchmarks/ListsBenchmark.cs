/*
 * Measures two long lists of the menus, one of all characters and one of 900 pieces of equipment.
 * Run loads the masters and makes the data beforehand, so that neither is part of the times.
 * Measure then builds a screen for each list, times its opening, scrolls it through and keeps the
 * slowest frame.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.OutGame;
using static Orvel.OutGame.CharacterSelectListScrollView;

namespace Orvel.Benchmarks;

/// <summary>All characters that there are, and 900 pieces of equipment: how long their lists take to open, and how slow their slowest frame is while they move.</summary>
internal sealed class ListsBenchmark : IBenchmark
{
    private const int Pieces = 900, Frames = 300;

    /// <summary>A frame has 33 ms, and the picture needs most of them.</summary>
    private const double OpeningLimit = 400, FrameLimit = 12;

    public string Name => "lists";

    public IEnumerable<Measurement> Run()
    {
        EngineState.Reset();
        SystemInitializeManager.Init();
        MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
        var masters = MasterDataStore.Instance;
        var characters = masters.Table<Masters._SD_CharaMaster>().Rows.ToArray().Select(static x => CharacterDataCalculator.Calculat_DefaultParam(x.ID, 1)).ToArray();
        var equipment = masters.Table<Masters._SD_EquipmentMaster>().Rows.ToArray();
        // Goes round the kinds until there are 900: with 250 kinds, piece 250 is of the first kind
        // again. There must be at least one kind.
        var pieces = Enumerable.Range(0, Pieces).Select(i => EquipDataCalculator.MakeEquipData_DefaultParam(equipment[i % equipment.Length].ID)).ToArray();

        // Spreading reads each sequence to its end at once, so the first screen is destroyed
        // before the second is made.
        return
        [
            .. Measure("characters", "Menus/Buildup/Menu_BuildUpCharacterSelect", (CharacterSelectListScrollView list) => list.SetCharactersDataByBuildUp(characters, MenuType.LevelUp, default)),
            .. Measure("pieces of equipment", "Menus/Buildup/Menu_EquipmentSell", (ItemListScrollView_MultiSelection list) => list.SetData(pieces)),
        ];
    }

    /// <summary>
    /// The type of the list comes from the lambda's parameter and decides which component is looked
    /// for in the prefab.
    /// </summary>
    private static IEnumerable<Measurement> Measure<TList>(string what, string prefab, Func<TList, Task> fill) where TList : Component
    {
        var root = new SceneObject("Screen", withRectangle: true);
        root.Add<Canvas>().Mode = CanvasMode.Screen;
        // The time covers loading the prefab, making its objects and waiting until the list is
        // filled.
        var opening = Milliseconds(() => HeadlessLoop.Run(async () =>
        {
            await fill(Prefab.Load(prefab).Make(root).Below<TList>()!);
            return true;
        }));
        yield return new($"a list of all {what} opens", opening, "ms", OpeningLimit);

        var area = root.Below<ExtendsScrollView>()!;
        var slowest = 0.0;
        for (var i = 0; i < Frames; i++)
        {
            area.verticalNormalizedPosition = 1 - (float)i / Frames;
            // Keeps the maximum, since an average would hide a single frame that stutters.
            slowest = Math.Max(slowest, Milliseconds(static () => FrameLoop.Advance()));
        }
        yield return new($"its slowest frame of {Frames} while it moves", slowest, "ms", FrameLimit);
        // Reached only when the caller reads past the second measurement.
        root.Destroy();
    }

    private static double Milliseconds(Action action)
    {
        var start = System.Diagnostics.Stopwatch.GetTimestamp();
        action();
        return System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
