namespace Orvel.Masters;

/// <summary>An ability slot of a character: the ability it holds at each ability level.</summary>
public class _SD_CharaMaster_abilitylist
{
    public _SD_CharaMaster_abilitylist_ability[] ability;
}
