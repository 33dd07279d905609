/*
 * Gives the prefab tests components and data classes to fill. SampleDialog gathers fields of many
 * shapes, and handlers that note in Heard what reached them. SampleRow and SampleCosts are plain
 * values, whose fields the texts in ResourcesTests name in lower case.
 */
using System.Collections;
using System.Numerics;

namespace Orvel.Engine.Tests;

internal sealed class SampleDialog : Component
{
    public Label[] Lines = [];
    public List<string> Heard = [];
    public Signal Closed { get; } = new();
    public ByElement<Image> Icons;
    public SampleCosts Costs = new();
    public Curve Course = Curve.Line;
    public SampleRow? Beside;
    public Prefab? Next;
    public SampleRow? RowToCopy;
    public int Visits { get; private set; }
    /// <summary>
    /// Nothing in this class sets it, so Title throws until the field has been filled from outside.
    /// </summary>
    private Label _title = null!;
    private Button? _okButton;

    public string Title => _title.Text;

    public Button? OkButton => _okButton;

    protected override void OnCreated() => Visits++;

    private void OnOk() => Heard.Add("ok");

    private void OnChoose(int number) => Heard.Add($"choose {number}");

    private void OnToggle(bool isChosen) => Heard.Add($"toggle {isChosen}");

    private IEnumerator OnWait()
    {
        yield return null;
    }

    private async Task OnLeave()
    {
        // The wait comes before the throw, so the exception ends up in the returned task and not
        // at the caller.
        await Delay.NextFrame();
        throw new InvalidOperationException("left");
    }
}

internal sealed class SampleRow : Component
{
    public int Number;
    public long Id;
    public Vector2 Range;
    public float[] Steps = [];
}

internal struct ByElement<T>
{
    public T Wind, Fire;
}

[Serializable]
internal sealed class SampleCosts
{
    public int Coins;
    public List<SamplePrice> Prices = [];
}

[Serializable]
internal sealed class SamplePrice
{
    public string Item = "";
    /// <summary>
    /// A price that names no count keeps 1.
    /// </summary>
    public int Count = 1;
}
