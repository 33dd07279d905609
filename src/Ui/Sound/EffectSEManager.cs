using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Lets the clips of an effect play its sounds by their place in a list.</summary>
public sealed class EffectSEManager : Component
{
    private DefineAudio.SE_ID[]? m_seList;

    public void PlaySE_Index(int index)
    {
        if (m_seList != null && index >= 0 && index < m_seList.Length)
            AudioManager.Instance.Play(DefineAudio.GetSEFileName(m_seList[index]));
        else
            Log.Error($"SE は配列外なので鳴らすことができません\nRequest index is {index}");
    }
}
