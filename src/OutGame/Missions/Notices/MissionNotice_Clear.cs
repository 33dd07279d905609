namespace Orvel.OutGame;

/// <summary>Tells how many missions have just been cleared.</summary>
public sealed class MissionNotice_Clear : MissionNotice_Base
{
    private const string MAIN_TEXT = "件のミッションを達成！";

    public void SetData(int count) => Play($"{count:N0}{MAIN_TEXT}");
}
