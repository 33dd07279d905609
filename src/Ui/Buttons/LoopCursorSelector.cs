/*
 * Init stores the titles and picks one; it and both arrow buttons go through SetIndex, which sets
 * Index and then writes the three captions. Setting Index alone tells the callback but leaves the
 * captions as they were.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A choice that goes round: the chosen title in the middle, its neighbours beside it.</summary>
public class LoopCursorSelector : Component
{
    private ExtendsText leftTitleText = null!;
    private ExtendsText centerTitleText = null!;
    private ExtendsText rightTitleText = null!;
    private ExtendsButton leftButton = null!;
    private ExtendsButton rightButton = null!;

    private Data[] myDatas = [];
    private int index;

    public Action<int>? callbackOnIndexChanged { get; set; }

    /// <summary>Any number leads to a title: after the last comes the first.</summary>
    public int Index
    {
        get => index;
        set
        {
            index = Wrapped(value);
            callbackOnIndexChanged?.Invoke(index);
        }
    }

    public void Init(Data[] datas, int idx = 0)
    {
        myDatas = datas;
        SetIndex(idx);
    }

    /// <summary>
    /// The callback runs before the captions change, even if the index stays the same.
    /// </summary>
    public void SetIndex(int idx)
    {
        Index = idx;
        leftTitleText.Text = myDatas[Wrapped(index - 1)].titleName;
        centerTitleText.Text = myDatas[index].titleName;
        rightTitleText.Text = myDatas[Wrapped(index + 1)].titleName;
    }

    protected override void OnCreated()
    {
        leftButton.Clicked.Add(() => SetIndex(index - 1));
        rightButton.Clicked.Add(() => SetIndex(index + 1));
    }

    /// <summary>
    /// The remainder of a negative number is negative in C#, hence the added length: of 5 titles,
    /// -1 gives 4 and 5 gives 0. An empty array would divide by zero.
    /// </summary>
    private int Wrapped(int value) => (value % myDatas.Length + myDatas.Length) % myDatas.Length;

    [Serializable]
    public sealed record Data(string titleName);
}
