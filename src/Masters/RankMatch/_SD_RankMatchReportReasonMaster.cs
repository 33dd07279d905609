namespace Orvel.Masters;

/// <summary>A reason for reporting an opponent.</summary>
public class _SD_RankMatchReportReasonMaster
{
    public int ID;
    public string report_reason;
}
