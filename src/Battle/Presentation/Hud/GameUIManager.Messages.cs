/*
 * Hands a quest's opening text to the message view during scene setup and marks it as due; showing
 * it clears that mark and raises a second flag until the view's task ends.
 */
namespace Orvel.InGame;

/// <summary>What a quest tells before its first block, and what enemies shout.</summary>
public partial class GameUIManager
{
    private readonly QuestMessageViewManager _message = null!;

    public bool isNeedQuestStartMessagePlay { get; private set; }

    /// <summary>The battle waits meanwhile.</summary>
    public bool isQuestStartMessagePlaying { get; private set; }

    public void SetUpQuestMessage(string text, int time) => _message.SetMessage(text, time);

    public Task ShowQuestMessage() => _message.ShowMessage();

    public async Task ShowQuestStartMessage()
    {
        isNeedQuestStartMessagePlay = false;
        isQuestStartMessagePlaying = true;
        // Lowers the flag even when the view's task throws, or the battle would go on waiting.
        try { await ShowQuestMessage(); }
        finally { isQuestStartMessagePlaying = false; }
    }

    public void SkipQuestMessage() => _message.SkipMessage();

    public bool IsShowingQuestMessage() => _message.IsShowingMessage;

    private void SetUpQuestStartMessage()
    {
        // Relies on SceneSetAssetsLoadedSetup calling SetQuestOpeningTextData first; without an
        // opening text, no message becomes due.
        if (battleMain.modelData.QuestOpeningTextData is not { } opening)
            return;
        SetUpQuestMessage(opening.opening_text, opening.time_display);
        isNeedQuestStartMessagePlay = true;
    }
}
