namespace Orvel.ContentTool;

/// <summary>Somebody who can stand on the stage of a story.</summary>
/// <param name="Looks">The number of the figure.</param>
/// <param name="Kind">The set of figures: "Chara", "Enemy" or "Boss".</param>
/// <param name="Plate">The picture behind the name.</param>
internal sealed record StoryPerson(string Name, int Looks, string Kind, string Plate)
{
    public const string Hero = "主人公";

    public bool IsHero => Name == Hero;

    public bool IsMonster => Kind != "Chara";
}
