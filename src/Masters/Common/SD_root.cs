namespace Orvel.Masters;

/// <summary>A document that holds every kind of record at once.</summary>
public partial class SD_root
{
    public _SD_Master[] master;
    public _SD_TestData[] testdata;
}
