namespace Orvel.Game;

/// <summary>
/// What became of a received item: the server turns a character already owned into souls and pieces.
/// Two records are equal when they tell of the same item, whatever the amounts.
/// </summary>
public readonly record struct Conversion_ForItem(
    int original_category, int original_masterID, int original_count, int toPiece, int toSoul)
{
    public bool IsConversion => toPiece != 0 || toSoul != 0;

    /// <summary>The player is told of it by itself: a new friend, or what became of one whom he had already.</summary>
    public bool IsAnnounced => IsConversion || original_category == (int)DefineEtc.ITEM_CATEGORY.CHARACTER;

    public static Conversion_ForItem operator +(Conversion_ForItem x, Conversion_ForItem y) => x == y
        ? x with
        {
            original_count = x.original_count + y.original_count,
            toPiece = x.toPiece + y.toPiece,
            toSoul = x.toSoul + y.toSoul,
        }
        : throw new InvalidCastException("同じデータの合算以外はできません");

    public bool Equals(Conversion_ForItem other) =>
        original_masterID == other.original_masterID && original_category == other.original_category;

    public override int GetHashCode() => HashCode.Combine(original_masterID, original_category);

    public override string ToString() =>
        $"MasterId : {original_masterID} , Category : {original_category} , Count : {original_count} \n toSoul : {toSoul} , toPiece : {toPiece}";
}
