/*
 * Keeps the player's party alive on the home screen. ShowParty looks up each character's lines and
 * reloads the figures only when their looks have changed; OnTap then takes a line from the place's
 * Home_Lines and turns it into a bubble with voices, or into a jump to a story. Apart from that,
 * MoveAbout runs from OnEnabled until OnDisabled cancels its token, and sends one figure at a time
 * on a short walk.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The party at home: they stand about, walk a little, and talk when they are tapped.</summary>
public sealed class Home_MiniCharaManager : Component
{
    private const float StepSpeed = 70;
    private const float LongestStep = 34;

    /// <summary>
    /// By cue sheet, and static, so loaded voices outlive this component until ClearCache disposes
    /// them.
    /// </summary>
    private static readonly Dictionary<string, SoundResource> Voices = [];

    private OutGame_MiniCharaManager figures = null!;
    private Home_Bubble bubble = null!;

    /// <summary>By character: whoever moves to another place, or comes back, goes on where he was.</summary>
    private readonly Dictionary<int, Home_Lines> _known = [];

    private int[] _looks = [];
    /// <summary>
    /// In the order of the party, which is also that of the places, so a place's number is the
    /// index here.
    /// </summary>
    private Home_Lines[] _lines = [];
    private Task _arrival = Task.CompletedTask;
    private CancellationTokenSource _cover = new();

    /// <summary>Lets go of what the characters say at home.</summary>
    public static void ClearCache()
    {
        foreach (var voice in Voices.Values)
            voice.Dispose();
        Voices.Clear();
    }

    /// <summary>Brings the party that was chosen last; ends when it is there, or cannot come.</summary>
    public Task ShowParty()
    {
        var party = OutGame_MiniCharaManager.GetPlayerFormationMasterIds();
        _lines = [.. party.Select(LinesOf)];
        int[] looks = [.. party.Select(static id => ItemIcon.LookOf(MasterDataStore.Instance.GetCharaData(id)?.gra_id ?? 0))];
        // With unchanged looks the figures stay, and the caller gets the task of the earlier
        // loading.
        if (!looks.SequenceEqual(_looks))
        {
            _looks = looks;
            bubble.Hide();
            figures.DestroyAllChara();
            _arrival = figures.LoadFormationChara();
        }
        // LoadFormationChara lists its figures before it first waits, so the marks reach them
        // although their graphics are still loading.
        MarkStories();
        return _arrival;
    }

    /// <summary>A tap on the character of this place.</summary>
    public void OnTap(int place)
    {
        if (place >= _lines.Length || _lines[place].Take() is not { } line)
            return;
        // Take has already drawn the following line, and the mark tells of that one, not of the
        // line being said now.
        MarkStories();
        if (line.message_type == homemessagemaster_talk_type_DEF.DISCUSSION)
        {
            bubble.Hide();
            StoryEngineController.Instance.JumpScenario(line.message_id);
            return;
        }
        bubble.Say(line.talk_message, HeadOf(place));
        figures.MiniCharaControllerList[place].Play("joy");
        foreach (var (character, voice) in line.voice_chara_id.Zip(line.voice_id))
            Speak(character, voice).Forget(this);
    }

    protected override void OnEnabled()
    {
        // A cancelled source cannot be used again, so each time home appears it needs a new one.
        _cover = new CancellationTokenSource();
        MoveAbout(_cover.Token).Forget(this);
    }

    protected override void OnDisabled()
    {
        _cover.Cancel();
        bubble.Hide();
    }

    private Home_Lines LinesOf(int character)
    {
        if (!_known.TryGetValue(character, out var lines))
            _known[character] = lines = new Home_Lines(character);
        lines.LookUp();
        return lines;
    }

    private void MarkStories()
    {
        foreach (var (friend, lines) in figures.MiniCharaControllerList.Zip(_lines))
            friend.HasStory = lines.Next?.message_type == homemessagemaster_talk_type_DEF.DISCUSSION;
    }

    private static async Task Speak(int character, int voice)
    {
        if (voice == 0)
            return;
        var sheet = CharacterVoiceManager.GetCueSheetName(character, voice);
        // The request is stored before it is done; a second tap meanwhile waits for the same one
        // instead of loading the sheet twice.
        if (!Voices.TryGetValue(sheet, out var resource))
            Voices[sheet] = resource = SoundResource.Request(sheet);
        await Delay.Until(() => resource.IsDone);
        AudioManager.InstanceOrNone?.StopVoice();
        AudioManager.InstanceOrNone?.PlayVoice(character, voice);
    }

    private Vector2 HeadOf(int place)
    {
        var anchor = figures.settingList[place].anchor;
        // The height shrinks with the figure: at a scale of 0.5 the head is 215 above the anchor.
        return anchor.Rectangle!.AnchoredPosition + new Vector2(0, 430 * anchor.Scale.Y);
    }

    /// <summary>Now and then somebody turns or takes a few steps, and comes back, until home is covered.</summary>
    private async Task MoveAbout(CancellationToken covered)
    {
        while (true)
        {
            // This wait is the way out of the endless loop: Stroll swallows a cancellation, but
            // here it is thrown and ends the task.
            await Delay.Seconds(RandomSource.Shared.Next(1.5f, 4f), covered);
            if (figures.MiniCharaControllerList is { Count: > 0 } party)
                await Stroll(party[RandomSource.Shared.Next(0, party.Count)], covered);
        }
    }

    /// <summary>Whatever ends the walk, the walker stands afterwards.</summary>
    private static async Task Stroll(OutGame_MiniCharaController walker, CancellationToken covered)
    {
        // A figure that is still loading, or has no graphics, is switched off and is left alone.
        if (!walker.IsAlive() || !walker.IsActive)
            return;
        using var end = CancellationTokenSource.CreateLinkedTokenSource(covered, walker.EndToken);
        // Measured from the anchor and not from where the walker stands, so walks never add up:
        // from 30 to -20 he goes 50 units, in about 0.7 seconds.
        var place = new Vector2(RandomSource.Shared.Next(-LongestStep, LongestStep), 0);
        try
        {
            await walker.AsyncMotionWalk(end.Token, isLooping: true);
            await walker.Move(place, StepSpeed, end.Token);
        }
        catch (OperationCanceledException) { }
        // The walk motion loops, so it has to be replaced after an arrival as well as after a
        // cancellation.
        walker.Rest();
    }
}
