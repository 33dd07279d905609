namespace Orvel.OutGame;

public sealed partial class AdvTextSoundCustom
{
    /// <summary>Somebody whose words sound in a way of their own, in turn as well; without a sound they are silent.</summary>
    [Serializable]
    public sealed class SoundInfo
    {
        public string Key { get; set; } = "";

        public string[] Se { get; set; } = [];
    }
}
