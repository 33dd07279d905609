namespace Orvel.OutGame;

public static class GrowthRows
{
    /// <summary>Shows all figures, now and after the growth.</summary>
    public static void Show(this Status_Base<GrowthRow> rows, Status now, Status next) =>
        rows.Foreach((row, figure) => row.Show(now.GetValue(figure), next.GetValue(figure)));
}
