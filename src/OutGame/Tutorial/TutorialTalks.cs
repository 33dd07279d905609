/*
 * Builds the guide's talks as arrays of pages, each joining a speaker, a face, a voice number and
 * a text. TutorialGuide plays a talk in array order, so the order here is the order of speech.
 * Each property builds its array anew when read, so player data is taken at that moment.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineTutorialQuotes;
using static Orvel.Game.DefineTutorialQuotes.CharaName;

namespace Orvel.OutGame;

/// <summary>What is said on the first way through the screens. On the last page of each talk the player is shown what to tap.</summary>
internal static class TutorialTalks
{
    /// <summary>
    /// The fifth page puts the player's name between two halves of a sentence, so the stored name
    /// must be set before this is read.
    /// </summary>
    public static TutorialPage[] Home =>
    [
        new(Ravir, SAD, QUOTES_VOICE1, QUOTES1),
        new(Reonni, TALK, QUOTES_VOICE2, QUOTES2),
        new(Ravir, NORMAL, QUOTES_VOICE3, QUOTES3),
        new(Reonni, TALK, QUOTES_VOICE4, QUOTES4),
        new(Ravir, JOY, QUOTES_VOICE5, QUOTES5_1 + PlayerDataStore.DataStore.Player.name.AsPlain() + QUOTES5_2),
        new(Hero, SURPRISE, QUOTES_VOICE6, QUOTES6),
        new(Ravir, JOY, QUOTES_VOICE7, QUOTES7),
    ];

    public static TutorialPage[] Missions =>
    [
        new(Ravir, NORMAL, QUOTES_VOICE8, QUOTES8),
        new(Ravir, NORMAL, QUOTES_VOICE9, QUOTES9),
    ];

    public static TutorialPage[] Rewarded =>
    [
        new(Ravir, NORMAL, QUOTES_VOICE10, QUOTES10),
        new(Ravir, JOY, QUOTES_VOICE11, QUOTES11),
    ];

    public static TutorialPage[] HomeAgain =>
    [
        new(Reonni, TALK, QUOTES_VOICE12, QUOTES12),
        new(Ravir, NORMAL, QUOTES_VOICE13, QUOTES13),
        new(Hero, TALK, QUOTES_VOICE14, QUOTES14),
        new(Ravir, NORMAL, QUOTES_VOICE15, QUOTES15),
        new(Ravir, NORMAL, QUOTES_VOICE16, QUOTES16),
        new(Reonni, TALK, QUOTES_VOICE17, QUOTES17),
        new(Ravir, JOY, QUOTES_VOICE18, QUOTES18),
    ];

    /// <summary>
    /// Played without a target, so both pages wait for a tap anywhere.
    /// </summary>
    public static TutorialPage[] Quests =>
    [
        new(Ravir, JOY, QUOTES_VOICE19, QUOTES19),
        new(Reonni, JOY, QUOTES_VOICE20, QUOTES20),
    ];

    /// <summary>
    /// The speaker also selects figure, name plate and voice in the guide, so all of them follow
    /// the stored gender.
    /// </summary>
    private static CharaName Hero => PlayerDataStore.DataStore.Player.IsGenderTwo ? Tore : Torni;
}
