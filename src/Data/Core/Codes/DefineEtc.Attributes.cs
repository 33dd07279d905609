namespace Orvel.Game;

/// <summary>The six attributes form a ring in which each beats the next.</summary>
public static partial class DefineEtc
{
    /// <summary>How an attacking attribute fares against a defending one.</summary>
    public static int CheckAtributeCompati(int attackerattribute, int enemyattribute)
    {
        if (attackerattribute == 0 || enemyattribute == 0)
            return ATRIBUTE_COMPATI_SAME;
        if (enemyattribute == Next(attackerattribute))
            return ATRIBUTE_COMPATI_ADVANTAGE;
        return attackerattribute == Next(enemyattribute) ? ATRIBUTE_COMPATI_DISADVANTAGE : ATRIBUTE_COMPATI_SAME;
    }

    /// <summary>The attribute that <paramref name="self"/> beats.</summary>
    public static bool TryGetSelfStrongAttribute(CATEGORY_ATTRIBUTE self, out CATEGORY_ATTRIBUTE strong)
    {
        strong = IsElement(self) ? (CATEGORY_ATTRIBUTE)Next((int)self) : CATEGORY_ATTRIBUTE.NONE;
        return IsElement(self);
    }

    /// <summary>The attribute that beats <paramref name="self"/>.</summary>
    public static bool TryGetSelfWeakAttribute(CATEGORY_ATTRIBUTE self, out CATEGORY_ATTRIBUTE weak)
    {
        weak = !IsElement(self) ? CATEGORY_ATTRIBUTE.NONE : self == CATEGORY_ATTRIBUTE.WIND ? CATEGORY_ATTRIBUTE.SOIL : self - 1;
        return IsElement(self);
    }

    private static bool IsElement(CATEGORY_ATTRIBUTE attribute) =>
        attribute is >= CATEGORY_ATTRIBUTE.WIND and <= CATEGORY_ATTRIBUTE.SOIL;

    private static int Next(int attribute) => attribute == BLOCK_ATTRIBUTE_MAX ? BLOCK_ATTRIBUTE_FIRST : attribute + 1;
}
